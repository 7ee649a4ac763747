using Emberway.Utils;

namespace Emberway;

/// <summary>When the last area of a zone has been completed for the first time, the wall behind it crumbles and the hero walks on.</summary>
public sealed partial class InnerScreenBattle
{
    const int Pebbles = 5;
    const int DustDepth = 1000;
    const int WallDepth = 10000;
    const float StepTime = 0.2f;
    const float SinkTime = 0.6f;
    const float TrembleReach = 2;

    public float wallCrumbleStartWait = 2;
    public float wallCrumbleWait = 2;

    Routine? crumbling;

    /// <summary>Until the wall crumbles, the map looks as it did before the run.</summary>
    static bool CrumblePending => Game.currentStartGameParams is { showWallCrumbleIfComplete: true };

    /// <summary>True when a view covers the map or another tab is open.</summary>
    bool OutOfSight() => UI.IsShowingPopup() || UI.IsShowingSubscreen() || OrvADS.IsShowingAd || ScreenGame.selectedInnerScreen != this;

    public void TryShowingCrumble()
    {
        if (!CrumblePending)
            return;
        if (selectedNode is { showWall: true } node && Progress.TimesCompleted(node.area.id, selectedDifficulty) > 0)
        {
            inTransition = true;
            Game.StopCR(ref crumbling);
            crumbling = Game.Run(WallCrumbleCR(node));
            return;
        }
        Game.currentStartGameParams!.showWallCrumbleIfComplete = false;
        SetCurrentNodeStatus(true);
    }

    IEnumerator WallCrumbleCR(CmpMapNode node)
    {
        do
        {
            yield return Wait.While(OutOfSight);
            yield return Wait.Seconds(1);
        } while (OutOfSight());
        Game.currentStartGameParams!.showWallCrumbleIfComplete = false;
        using var block = UIPointer.Block("wall");
        // Hidden, since the map scrolls to a position where they would cover the area's button.
        TownButton_T.SetActive(false);
        GamesButton_T.SetActive(false);
        node.ShowFinds(selectedDifficulty);
        yield return GlideToCR(node.transform.LocalPosition.Y + node.Wall_T.LocalPosition.Y);
        Audio.PlaySound(SoundFXType.BattleEffectRagnarok);
        var wall = node.Wall_T.Object.Get<UISprite>()!.GetWorldBounds();
        for (var i = 0; i < Pebbles; i++)
        {
            var place = wall.RandomPointWithinBounds();
            CmpUIAnim.ShootWallPebble(place);
            Puff(UIAnimationType.TrashPoof, new Vector3(place, 0), DustDepth);
            yield return TrembleCR(node.Wall_T, wallCrumbleStartWait / Pebbles, (i + 1f) / Pebbles);
        }
        Puff(UIAnimationType.WallCrumble, wall.Center, WallDepth);
        UI.ShowFireworkLine(wall, Pebbles + 2, SinkTime / (Pebbles + 2), true, null, Collapse);
        yield return TweenRoutines.Scale(node.Wall_T, Vector3.One, new Vector3(1, 0, 1), SinkTime, UI.curves.transOut);
        node.Wall_T.SetActive(false);
        node.Wall_T.LocalScale = Vector3.One;
        yield return Wait.Seconds(wallCrumbleWait - SinkTime);
        yield return WalkOnCR(node, wall.Center + new Vector3(0, 0.075f, 0));
        ShowGames();
        inTransition = false;
    }

    static IEnumerator TrembleCR(Transform wall, float time, float strength)
    {
        var rest = wall.LocalPosition;
        for (var gone = 0f; gone < time; gone += Clock.Delta)
        {
            wall.LocalPosition = rest + new Vector3(Rng.InsideUnitCircle * TrembleReach * strength, 0);
            yield return null;
        }
        wall.LocalPosition = rest;
    }

    static void Collapse(Vector2 place)
    {
        CmpUIAnim.ShootWallPebble(place);
        Puff(UIAnimationType.TrashPoof, new Vector3(place, 0), DustDepth);
    }

    IEnumerator WalkOnCR(CmpMapNode node, Vector3 sky)
    {
        Audio.PlaySound(SoundFXType.UIPositiveSound);
        UI.ShowTextSlamFade(Game.TEXT("milestone_name_zone"), sky, UILabelColorType.White, null, DustDepth);
        yield return Wait.Seconds(wallCrumbleWait);
        UI.ShowTextSlamFade(Game.TEXT($"zone_name_{node.zone.id + 1}"), sky, UILabelColorType.White, null, DustDepth);
        Audio.PlaySound(SoundFXType.MinigameChestPoof);
        Puff(UIAnimationType.TrashPoof, selection!.transform.Position, DustDepth);
        yield return TweenRoutines.Fade(selection.HeroIcon_UITexture, 1, 0, StepTime);
        SetCurrentNodes(true);
        ShowProgress();
        yield return GlideToCR(HeroView);
        Puff(UIAnimationType.TrashPoof, selection.transform.Position, DustDepth);
        yield return TweenRoutines.Fade(selection.HeroIcon_UITexture, 0, 1, StepTime);
    }

    static void Puff(UIAnimationType type, Vector3 place, int depth)
    {
        if (UI.labelOverlay is { } overlay)
            UI.ShowAnimationAt(overlay.Transform, place, type, depth);
    }
}
