using Brassmoor.AutoPlay;

// Somebody plays from the beginning, faster than any clock: --stages 14 --seed 7 [--from 5] [--curious] [--pictures FOLDER]
string? Option(string name) => Array.IndexOf(args, name) is >= 0 and var at && at + 1 < args.Length ? args[at + 1] : null;
int Number(string name, int otherwise) => int.TryParse(Option(name), out var number) ? number : otherwise;

var stages = Number("--stages", 7);
using var session = new Session(Number("--seed", 7), isCurious: args.Contains("--curious"), Number("--from", 1), Option("--pictures") ?? "artifacts");
return session.PlayTo(stages) & session.ReloadsTheSame() ? 0 : 1;
