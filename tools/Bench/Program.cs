using Emberway;
using Emberway.Bench;

GameContent.Open();
SpriteBench.Run();
CrowdBench.Run();
InterfaceBench.Run();
