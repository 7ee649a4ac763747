namespace Emberway;

/// <summary>
/// A run of the real game through an area or a dungeon, with an invincible hero and a player who taps all the time:
/// <c>Look road 4 -at 60 out.png</c>. A further number is the random seed.
/// </summary>
public class RoadExhibit : Exhibit
{
    const int StepsATap = 20;

    int area = -1;
    int step;

    public override string Kind => "road";

    public override IEnumerable<string> Names =>
        Game.Def.AdventureMap.mapAreaDefs.Where(area => area!.areaType == MapAreaType.Dungeon || ZoneOf(area.id) is not null).Select(area => $"{area!.id}");

    public override float Moment => 12;

    public override void Show(string name, IReadOnlyList<string> more)
    {
        area = int.Parse(name);
        Showroom.Start(more);
        Rng.Seed(more.Count > 0 && int.TryParse(more[0], out var seed) ? seed : 1);
    }

    public override void Tick(float dt)
    {
        Game.instance.Tick(dt);
        Game.instance.LateTick(dt);
        Tap();
        if (area < 0 || !Game.loadComplete)
            return;
        SetOut(area);
        area = -1;
    }

    protected virtual void SetOut(int number) => Begin(number);

    void Tap()
    {
        if (Game.state != GameState.Playing || Game.startingGame)
            return;
        var place = new Vector2(Screen.Width, Screen.Height) / 2;
        if (step % StepsATap == 0)
            Input.Feed(new InputEvent(InputKind.PointerPressed, place));
        else if (step % StepsATap == StepsATap / 2)
            Input.Feed(new InputEvent(InputKind.PointerReleased, place));
        step++;
    }

    static MapZoneDef? ZoneOf(int area) => Game.Def.AdventureMap.mapZoneDefs.FirstOrDefault(zone => zone.areas.Exists(entry => entry.id == area));

    public static void Begin(int area)
    {
        PlatformManager.saveData!.finishedTutorial = true;
        if (ZoneOf(area) is { } zone)
        {
            var chosen = zone.areas.Find(entry => entry.id == area)!;
            Game.InitiateGameLaunchSequence(
                new StartGameParams(StartGameType.MapMode, chosen.def, chosen.difficulties.FirstOrDefault(), chosen, zone, StartGameEntryPoint.MapMode),
                0
            );
        }
        else
        {
            PlayerManager.DiscoverDungeon((DungeonId)area, null);
            SideModes.Launch(Game.Def.AdventureMap.GetMapArea(area)!, StartGameType.Dungeon, StartGameEntryPoint.DungeonScreen, transition: 0);
        }
        Game.player.Invincible = true;
    }
}
