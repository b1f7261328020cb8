using Brassmoor.Campaign;

try
{
    switch (args)
    {
        case ["make", var design, var made]:
            new Bundles(design).Save(made);
            return 0;
        case ["check", .. var rest]:
            var faults = Inspection.Faults(new Bundles(rest.FirstOrDefault("content"))).ToList();
            foreach (var fault in faults) Console.Error.WriteLine(fault.Message);
            Console.WriteLine(faults.Count == 0 ? "Everything that the game relies on is there." : $"{faults.Count} faults");
            return Math.Sign(faults.Count);
        default:
            Console.Error.WriteLine("""
                make <design folder> <folder to fill>   makes the bundles of the game
                check [design folder]                   looks for what the game could not live with
                """);
            return 2;
    }
}
catch (Fault fault)
{
    Console.Error.WriteLine(fault.Message);
    return 1;
}
