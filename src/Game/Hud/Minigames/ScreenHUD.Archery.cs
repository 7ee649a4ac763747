/*
 * Writes the archery state into the HUD labels and turns the remaining time into a clock picture.
 * UpdateArchery compares new values with those on screen, so pops and the ticking sound come with
 * a change and not with each call. ChangeAndPop does that comparison for labels and also serves
 * other parts of the HUD.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>Score, bullseyes and remaining time of the archery minigame.</summary>
public sealed partial class ScreenHUD
{
    const int ClockFrames = 8;
    const float HurryFrom = 10;
    static readonly Vector2 clockSize = new(18);
    static readonly Vector2 clockBulge = new(20);

    UILabel ArcheryBullseyeVal_UILabel = null!;
    UILabel ArcheryScoreVal_UILabel = null!;
    UILabel ArcheryRoundVal_UILabel = null!;
    UISprite ArcheryClockSprite_UISprite = null!;
    UILabel ArcheryRoundTimeVal_UILabel = null!;
    OrvLabel ArcheryRoundTimeVal_OrvLabel = null!;

    public void UpdateArchery(Archery.Info info)
    {
        ChangeAndPop(ArcheryBullseyeVal_UILabel, info.bullseyeStreak.ToCommaString());
        ArcheryScoreVal_UILabel.Text = ((int)info.currentScore).ToCommaString();
        ArcheryRoundVal_UILabel.Text = "";
        // With 15 of 60 seconds left, 0.75 is gone and the face is number 6. The faces run from 0
        // to 8, where 8 means no time left.
        var gone = 1 - info.timeLeft / info.totalTimeLeft;
        var face = $"icon_timer_{(int)(ClockFrames * float.Clamp(gone, 0, 1))}";
        if (ArcheryClockSprite_UISprite.Sprite != face && ArcheryClockSprite_UISprite.Object.ActiveInTree)
            TweenRoutines.Pop(ArcheryClockSprite_UISprite, clockSize, clockBulge);
        ArcheryClockSprite_UISprite.Sprite = face;
        var hurries = info.timeLeft < HurryFrom;
        ArcheryRoundTimeVal_OrvLabel.Color = hurries ? UILabelColorType.Red : UILabelColorType.White;
        // ChangeAndPop stands first so that the text is updated in calm seconds too. Below ten
        // seconds, the sound plays once for each new whole number.
        if (ChangeAndPop(ArcheryRoundTimeVal_UILabel, $"{(int)info.timeLeft}", pops: hurries) && hurries)
            Audio.PlaySound(SoundFXType.MinigameSeconds);
    }

    static bool ChangeAndPop(UILabel label, string text, bool pops = true)
    {
        if (label.Text == text)
            return false;
        label.Text = text;
        if (pops)
            TweenRoutines.Pop(label.Transform);
        return true;
    }
}
