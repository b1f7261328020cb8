using Brassmoor.Campaign;

try
{
    switch (args)
    {
        case ["make", var design, var made]:
            new Bundles(design).Save(made);
            return 0;
        default:
            Console.Error.WriteLine("make <design folder> <folder to fill>   makes the bundles of the game");
            return 2;
    }
}
catch (Fault fault)
{
    Console.Error.WriteLine(fault.Message);
    return 1;
}
