Console.WriteLine("Brassmoor.Desktop");
