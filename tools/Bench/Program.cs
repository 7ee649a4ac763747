using System.Globalization;
using Emberway;
using Emberway.Bench;
using Emberway.Engine.Raylib;

CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
// A new player is asked for a language that the system does not tell.
CultureInfo.CurrentUICulture = CultureInfo.GetCultureInfo("en-GB");
VirtualScreen.StartIfNeeded();
StartBench.Run();
GameContent.Open();
SpriteBench.Run();
CrowdBench.Run();
EffectBench.Run();
InterfaceBench.Run();
