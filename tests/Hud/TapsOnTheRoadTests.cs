using System.Numerics;
using Emberway.Engine;
using Emberway.Tests.Run;
using Emberway.Tests.World;

namespace Emberway.Tests.Hud;

/// <summary>Whoever taps on when something new appears on the road loses nothing, and whoever means it is heard.</summary>
public sealed class TapsOnTheRoadTests : OwnRoadTest
{
    /// <summary>Seconds in which tapping on must do nothing.</summary>
    const float Reaction = 2;

    const int Barn = 250;

    static readonly int[] tapsPerSecond = [2, 3, 5];

    static TheoryData<float, float, int> At(params (float X, float Y)[] places)
    {
        var rows = new TheoryData<float, float, int>();
        foreach (var (x, y) in places)
        {
            foreach (var rhythm in tapsPerSecond)
                rows.Add(x, y, rhythm);
        }
        return rows;
    }

    /// <summary>In a fight, near the hero: there "Give up", the advert and the price in gems appear.</summary>
    public static TheoryData<float, float, int> Fights => At((10, -70), (30, -40), (-30, -40));

    /// <summary>Right of the hero, where the things at an outpost stand.</summary>
    public static TheoryData<float, float, int> Doors => At((59, -14));

    /// <summary>Taps until something has appeared, and goes on.</summary>
    void TapOn(Vector2 place, int rhythm, Func<bool> appeared)
    {
        var (start, seen) = (Clock.Time, double.MaxValue);
        while (Clock.Time < Math.Min(start + 20, seen + Reaction))
        {
            var next = Clock.Time + 1f / rhythm;
            game.TapInterface(place);
            if (appeared())
                seen = Math.Min(seen, Clock.Time);
            game.Seconds((float)(next - Clock.Time));
        }
        Assert.True(seen < double.MaxValue, "Nothing has appeared");
    }

    static bool IsOffered => ScreenHUD.instance!.showingReviveUI && TestGame.Find("ScreenHUD/SkipButton").Get<OrvButton>()!.clickCallback is not null;

    [Theory]
    [MemberData(nameof(Fights))]
    public void Fighting_taps_do_not_answer_the_offer_of_a_revive(float x, float y, int rhythm)
    {
        PlayerManager.ModifyGems(100 - PlayerManager.Gems);
        Hero.Invincible = false;
        Hero.SetCurrentHP(0);
        TapOn(new(x, y), rhythm, () => IsOffered);
        Assert.Equal((true, 100, false), (ScreenHUD.instance!.showingReviveUI, PlayerManager.Gems, OrvADS.IsShowingRewarded));
    }

    [Theory]
    [MemberData(nameof(Doors))]
    public void Taps_while_the_hero_arrives_at_an_outpost_open_no_door_and_Continue_answers_at_once(float x, float y, int rhythm)
    {
        Launch(RoadTo(2));
        Game.WarpToNode(Map.CurrentMap!.GetMapNode(Barn)!, continueWalking: true, pCanUseInput: true, resetPlayer: false);
        TapOn(new(x, y), rhythm, () => Hero.reachedOutpostCenter);
        Assert.Equal((Barn, false, false), (Hero.onSection!.currentNode!.id, ScreenHUD.instance!.InCircleWipe, UI.activePopupOrSubscreen));
        game.Tap("ScreenHUD/OutpostContinue");
        Assert.True(Hero.leavingOutpost);
    }
}
