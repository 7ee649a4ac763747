/*
 * Runs the credits from the black screen at the start to the one at the end. Init sets up the road
 * and creates the entries, TransInCR uncovers the view and starts RollCR, and RollCR shows the
 * entries one by one before it closes the screen. A touch or the back key closes it sooner through
 * Tick. TransOutCR serves both ways out and tells them apart by _closeEarly, which shortens the
 * fade and skips the thanks.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>The credits: names appear one after another over the road, and a text thanks the player at the end. A touch ends them early.</summary>
public sealed class ScreenCreditRoll : UIBase
{
    const float FAST_EXIT_FADE = 0.25f;

    readonly List<CmpCredit> _credits = [];
    Routine? roll;
    bool _closeEarly;

    Transform Entries_T = null!;
    UISprite ForeGround_UISprite = null!;
    UIWidget ThankYou_UIWidget = null!;

    static CreditsData _data => Game.Def.creditsData;

    public override void Init()
    {
        base.Init();
        CreditsRoad.Begin();
        UI.SetMaxDimensions(ForeGround_UISprite);
        (ThankYou_UIWidget.Alpha, _closeEarly) = (0, false);
        // Needed before the SetContent calls below, which add the fade times to each entry's
        // total.
        CmpCredit.SetFadeTimes();
        UIComponents.CleanupOrvCmpList(_credits);
        foreach (var def in _data.credits)
        {
            _credits.Add(CmpCredit.Spawn(Entries_T));
            _credits[^1].SetContent(def);
        }
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        // Without a new touch, the back key is asked; once the screen is closing, neither is
        // looked at, so Close isn't called again from here.
        if (state == State.TransOut || !Input.Touches.Any(touch => touch.Phase == TouchPhase.Began) && !UIBackKey.UsePress())
            return;
        _closeEarly = true;
        Close();
    }

    protected override IEnumerator TransInCR()
    {
        Audio.PlayMusic(_data.music);
        yield return TweenRoutines.Fade(ForeGround_UISprite, 1, 0, _data.creditSequenceFadeInTime, _data.creditsInCurve);
        roll = Game.StartCR(RollCR());
    }

    IEnumerator RollCR()
    {
        yield return Wait.Seconds(_data.waitTimeAtStart);
        foreach (var (i, credit) in _credits.Index())
        {
            // Even indices stand on the left and odd ones on the right, beginning with the left.
            credit.ShowCredit(i % 2 == 1);
            while (credit.Tick(Game.dt))
                yield return null;
        }
        yield return Wait.Seconds(_data.waitTimeAtEnd);
        Close();
    }

    protected override IEnumerator TransOutCR()
    {
        Game.StopCR(ref roll);
        if (!_closeEarly)
            CameraController.SetState(CameraState.StayStill);
        var fade = _closeEarly ? FAST_EXIT_FADE : _data.creditSequenceFadeOutTime;
        // After a full roll the music lasts through the thanks as well: fades of 2, 1 and 1 with a
        // wait of 3 give 7 seconds.
        Audio.FadeOutMusic(_closeEarly ? fade : fade + _data.thanksForPlayingFadeIn + _data.thanksForPlayingWait + _data.thanksForPlayingFadeOut);
        // Starts from the present alpha, because a touch can come while the screen is still fading
        // in.
        yield return TweenRoutines.Fade(ForeGround_UISprite, ForeGround_UISprite.Alpha, 1, fade, _data.creditsOutCurve);
        if (!_closeEarly)
        {
            yield return FadeInCR(ThankYou_UIWidget, time: _data.thanksForPlayingFadeIn);
            yield return Wait.Seconds(_data.thanksForPlayingWait);
            yield return FadeOutCR(ThankYou_UIWidget, _data.thanksForPlayingFadeOut);
            // Counts only when the credits were watched to the end.
            PlayerManager.playerAchievements.ModProgress(Achieve.PayRespect, 1);
        }
        ScreenGame.showBlackFadeOut = true;
        Game.EndCredits();
    }

    public override void Cleanup()
    {
        base.Cleanup();
        UIComponents.CleanupOrvCmpList(_credits);
    }
}
