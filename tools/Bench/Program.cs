using Emberway;
using Emberway.Bench;

StartBench.Run();
GameContent.Open();
SpriteBench.Run();
CrowdBench.Run();
InterfaceBench.Run();
