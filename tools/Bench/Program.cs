using System.Globalization;
using Emberway;
using Emberway.Benches;
using Emberway.Engine.Raylib;

CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;

// Sets a culture, because a new player is asked for a language when the system doesn't report one.
CultureInfo.CurrentUICulture = CultureInfo.GetCultureInfo("en-GB");
VirtualScreen.StartIfNeeded();
var folder = Directory.CreateTempSubdirectory("emberway-bench-").FullName;
var player = Path.Combine(folder, "player");
StartBench.Run(player);
FightBench.Run(player);
MinigameBench.Run(player);
Directory.Delete(folder, true);
GameContent.Open();
SpriteBench.Run();
InterfaceBench.Run();
