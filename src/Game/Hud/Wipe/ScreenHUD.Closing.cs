using Emberway.Utils;

namespace Emberway;

/// <summary>How the screen closes over a run.</summary>
public sealed partial class ScreenHUD
{
    UITexture DisplayPlayerTex_UITexture = null!;

    /// <summary>Until only the hero is left.</summary>
    public IEnumerator CloseOnHeroCR()
    {
        InitiateScreenTransition(HUDScreenTransitions.LevelEnd);
        CentreCircle();
        yield return CircleInCR(0);
        BlackSquare_UISprite.Object.SetActive(true);
        yield return TweenRoutines.Fade(BlackSquare_UISprite, 0, 1, BlackTime);
    }

    /// <summary>Until the hero is gone too.</summary>
    public IEnumerator FadeToBlackCR(float time)
    {
        yield return TweenRoutines.Fade(DisplayPlayerTex_UITexture, 1, 0, time);
    }

    /// <summary>The menu figure, just where the hero lies.</summary>
    public void ShowDisplayPlayer()
    {
        var camera = Game.displayCamera.Transform.Position;
        var feet = Game.displayPlayer.Transform.Position;
        DisplayPlayerTex_UITexture.Source = Game.displayCamera.Target;
        DisplayPlayerTex_UITexture.Alpha = 1;
        DisplayPlayerTex_UITexture.Object.SetActive(true);
        DisplayPlayerTex_UITexture.Transform.Position = UI.WorldToUI(new Vector3(Game.player.Position, 0) + camera - feet);
    }
}
