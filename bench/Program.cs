using Brassmoor.Bench;

// Prints "name value unit bound" for every measure, or for the one that is named, and fails when one is over its bound.
var measures = typeof(Measure).Assembly.GetTypes()
    .Where(type => type is { IsAbstract: false } && type.IsSubclassOf(typeof(Measure)))
    .Where(type => args.Length == 0 || args.Contains(type.Name, StringComparer.OrdinalIgnoreCase))
    .OrderBy(type => type.Name, StringComparer.Ordinal)
    .Select(type => (Measure)Activator.CreateInstance(type)!)
    .ToList();

if (measures.Count == 0)
    Console.Error.WriteLine($"No measure is called {string.Join(' ', args)}.");
var over = measures.Count(measure => !measure.Print());
return measures.Count == 0 || over > 0 ? 1 : 0;
