namespace Emberway;

/// <summary>A floor of a raid, by default the first: <c>Look raid 1 5 -at 40 out.png</c> shows a boss of the second raid.</summary>
public sealed class RaidExhibit : RoadExhibit
{
    int floor;

    public override string Kind => "raid";

    public override IEnumerable<string> Names => Game.Def.MapRaidDefs.Select(raid => $"{raid.id}");

    public override void Show(string name, IReadOnlyList<string> more)
    {
        floor = more.Count > 0 && int.TryParse(more[0], out var number) ? number : 1;
        base.Show(name, more);
    }

    protected override void SetOut(int number)
    {
        PlatformManager.saveData!.finishedTutorial = true;
        FairExamples.Begin(number);
        MapRaids.currentFloor = floor - 1;
        var raid = MapRaids.currentDef!;
        Game.currentStats = new GameStats();
        Game.InitiateGameLaunchSequence(
            new StartGameParams(StartGameType.Raid, raid.looping[0].def, new AreaDifficulty(), raid.looping[0], raid, StartGameEntryPoint.Raid),
            0
        );
        Game.player.Invincible = true;
    }
}
