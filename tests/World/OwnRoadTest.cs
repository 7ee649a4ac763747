using System.Numerics;
using Emberway.Tests.Run;

namespace Emberway.Tests.World;

/// <summary>On the game's own roads.</summary>
public abstract class OwnRoadTest : RunTest
{
    protected const int TollRoad = 4;

    /// <summary>The node of that road from which a sign leads to a minigame.</summary>
    protected const int Turning = 452;

    /// <summary>The road with a portal, which leads to the well.</summary>
    protected const int Court = 6;
    protected const int Well = 12;

    protected static StartGameParams RoadTo(int id)
    {
        var zone = Game.Def.AdventureMap.mapZoneDefs.First(zone => zone.areas.Exists(area => area.id == id));
        var area = zone.areas.Find(area => area.id == id)!;
        return new StartGameParams(StartGameType.MapMode, area.def, area.difficulties[0], area, zone, StartGameEntryPoint.MapMode);
    }

    protected void FightOn(Func<bool> until, float seconds) =>
        Fight(
            () =>
            {
                if (until())
                    return true;
                CloseTips();
                // Other tests cover bosses, so here they die from one hit.
                foreach (var boss in ActorFactory.activeMonsterList.Where(monster => monster.IsBoss && monster.CurHP > 1))
                    boss.GetAttributes().SetBaseValue(Attrib.CurrentHealth, 1);
                return false;
            },
            seconds
        );

    protected void RunToOutpost() => Run(TollRoad, () => Hero.reachedOutpostCenter);

    protected void Run(int area, Func<bool> until)
    {
        game.Seconds(2);
        CloseTips();
        // Marks the story scenes as seen.
        Game.localDataInstance.seenCutScenes.AddRange(Enum.GetValues<CutSceneId>());
        Launch(RoadTo(area));
        Hero.Invincible = true;
        // The way must not depend on whether a beginner finds a good weapon.
        Hero.AddRunBonus(new RawAttributeBonus(Attrib.Damage, 1000, 0, false));
        FightOn(until, 90);
    }

    protected void EnterDungeon()
    {
        game.Until(() => !ScreenHUD.instance!.inScreenTransition);
        TapDungeon();
        game.Until(() => Game.InDungeon && Game.playerCanUseInput);
        game.Seconds(3);
    }

    protected void TapDungeon() => TapThing(Game.currentClickWarps.Single(door => door.curDef!.warpType == ClickWarpType.Dungeon));

    /// <summary>Taps something at an outpost, after a look at it: taps that only go on from a fight or a talk do nothing there.</summary>
    protected void TapThing(TappableThing thing)
    {
        game.Seconds(0.7f);
        game.TapWorld(thing.Position + new Vector2(0, 0.4f));
    }
}
