Emberway.Bench.InterfaceBench.Run();
