Console.WriteLine("Emberway");
