using Brassmoor.Campaign;

try
{
    switch (args)
    {
        case ["make", var design, var folder]:
            new Bundles(design).Save(folder);
            return 0;
        case ["check"]:
            return Conclude(Inspection.Faults(new Bundles("content")), "Everything that the game relies on is there.");
        case ["play"]:
            var bundles = new Bundles("content");
            Habit[] habits = [Habit.FiveTimesADay, Habit.AlwaysHere, Habit.Evenings, Habit.Beginner];
            List<Playthrough> players = [.. habits.AsParallel().AsOrdered().Select(habit => new Playthrough(bundles, habit))];
            foreach (var line in Report.Lines(players)) Console.WriteLine(line);
            return Conclude(new Pace(players).Faults(), "Everybody has a good time.");
        default:
            Console.Error.WriteLine("""
                make <design folder> <folder to fill>   makes the bundles of the game
                check                                   looks for what the game could not live with
                play                                    lets four players go through the whole campaign, and looks at their clocks
                """);
            return 2;
    }
}
catch (Fault fault)
{
    Console.Error.WriteLine(fault.Message);
    return 1;
}

static int Conclude(IEnumerable<Fault> found, string praise)
{
    var faults = found.ToList();
    foreach (var fault in faults) Console.Error.WriteLine(fault.Message);
    Console.WriteLine(faults.Count == 0 ? praise : $"{faults.Count} faults");
    return Math.Sign(faults.Count);
}
