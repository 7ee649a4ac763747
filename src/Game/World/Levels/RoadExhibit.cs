/*
 * Plays one area of the map from a fresh save folder. Show prepares the settings and starts the
 * game, then Tick drives it and calls Begin once loading is complete. The area field carries the
 * request from Show to Tick.
 */
namespace Emberway;

/// <summary>
/// A run of the real game through an area, with a hero whom nothing can hurt: <c>Look road 4 -at 60 out.png</c>. A further
/// number decides what chance decides.
/// </summary>
public sealed class RoadExhibit : Exhibit
{
    /// <summary>
    /// The area that is still to be started; 0 once it has begun.
    /// </summary>
    int area;

    public override string Kind => "road";

    public override IEnumerable<string> Names => Game.Def.AdventureMap.mapAreaDefs.Select(area => $"{area!.id}");

    public override float Moment => 12;

    public override void Show(string name, IReadOnlyList<string> more)
    {
        area = int.Parse(name);
        var folder = Directory.CreateTempSubdirectory("emberway-").FullName;
        // The save location changes before the settings are written, so they go to the temporary
        // folder.
        Game.UseSaveLocation(folder);
        Game.gameSettings = new GameSettingsData { initialLanguageSet = true };
        Game.SaveGameSettingsToDisk();
        Launcher.Start(folder);
        // Seeded after the start, so that values drawn during that call don't shift the sequence.
        // Without a valid number the seed is 1.
        Rng.Seed(more.Count > 0 && int.TryParse(more[0], out var seed) ? seed : 1);
    }

    public override void Tick(float dt)
    {
        Game.instance.Tick(dt);
        Game.instance.LateTick(dt);
        if (area == 0 || !Game.loadComplete)
            return;
        Begin();
        // Cleared only after Begin, which still reads it, so that the run starts once.
        area = 0;
    }

    void Begin()
    {
        PlatformManager.saveData!.finishedTutorial = true;
        // The area must belong to a zone, or First throws; the first zone that lists it is used.
        var zone = Game.Def.AdventureMap.mapZoneDefs.First(zone => zone.areas.Exists(entry => entry.id == area));
        var chosen = zone.areas.Find(entry => entry.id == area)!;
        Game.InitiateGameLaunchSequence(new StartGameParams(StartGameType.MapMode, chosen.def, chosen.difficulties.FirstOrDefault(), chosen, zone, StartGameEntryPoint.MapMode), 0);
        Game.player.Invincible = true;
    }
}
