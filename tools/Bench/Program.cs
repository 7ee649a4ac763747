using Emberway;
using Emberway.Bench;

GameContent.Open();
SpriteBench.Run();
InterfaceBench.Run();
