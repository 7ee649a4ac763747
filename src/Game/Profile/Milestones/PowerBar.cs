using Emberway.Utils;

namespace Emberway;

/// <summary>The progress to the next milestone of gear or abilities, on the screens of both.</summary>
public static class PowerBar
{
    const float FlashTime = 0.3f;

    /// <param name="canFlash">True when something was just bought or upgraded.</param>
    /// <returns>The flash for a milestone that was just reached, for <see cref="UIBase.StartMotion"/>; null otherwise.</returns>
    public static IEnumerator? Refresh(GenericMilestone.Type type, UISprite fill, UILabel label, UISprite flash, bool canFlash)
    {
        PlayerManager.GetProgressForMilestones(type, out _, out _, out _, out _, out _, out var progress, out var text, out var reached, canFlash);
        (fill.FillAmount, label.Text) = (progress, text);
        if (!reached)
            return null;
        Audio.PlaySound(SoundFXType.UIPositiveSound);
        CmpUIAnim.ShowStarBurst(fill.Transform.Position.Vec2());
        flash.Object.SetActive(true);
        return TweenRoutines.Fade(flash, 0, 1, FlashTime, UI.curves.flashCurve);
    }
}
