/*
 * Shows one picked-up item as a notice that fades in, stays, and slides out to the right.
 * SetContent fills it and starts the fade; FadeInFinished starts the timer, Tick counts it down,
 * and SlideOut begins the exit, also when called early from outside. currentState moves from
 * FadingIn through Showing to SlidingOut and guards these steps. At the end the callback is
 * invoked and the object goes back to the pool.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>Shows for two seconds what the hero has picked up.</summary>
public sealed class CmpLootSlideout : OrvCmp
{
    const string cmpName = "CmpLootSlideout";
    const float ANIMATION_TIME = 0.1f;
    const float MAX_SHOWING_TIME = 2;
    const float ReadingTime = 0.8f;
    /// <summary>
    /// A text 60 wide gives a plate of 22 + 60 = 82, which rests at X = 26 and leaves by sliding to
    /// X = 108.
    /// </summary>
    const float SlideWidth = 108;
    const int IconAndRim = 22;
    const float FlashTime = 0.125f;

    UIWidget CmpLootSlideout_UIWidget = null!;
    UISprite BG_UISprite = null!;
    UISprite Icon_UISprite = null!;
    UILabel Name_UILabel = null!;
    UISprite Flash_UISprite = null!;

    Action? _slideoutCallback;
    /// <summary>
    /// Seconds left, counted down from 2. WasRead becomes true below 1.2, that is after 0.8 seconds
    /// in view; during the fade-in the value isn't set yet, so WasRead excludes that state.
    /// </summary>
    float _currentShowingTime;
    Routine? moving;

    public SlideoutState currentState;

    /// <summary>True when the notice was visible for long enough to be replaced by the next one.</summary>
    public bool WasRead => currentState != SlideoutState.FadingIn && _currentShowingTime < MAX_SHOWING_TIME - ReadingTime;

    public enum SlideoutState
    {
        FadingIn = 0,
        Showing = 1,
        SlidingOut = 2,
    }

    public static CmpLootSlideout Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpLootSlideout>(cmpName, parent)!;

    /// <param name="callback">Called when the notice has gone.</param>
    public void SetContent(ILootDrop loot, Action callback)
    {
        _slideoutCallback = callback;
        Name_UILabel.Text = loot.GetLootDropName();
        Name_UILabel.Color = loot.GetLootDropNameColor();
        Name_UILabel.EffectColor = loot.GetLootDropNameEffectColor();
        Icon_UISprite.Sprite = loot.GetLootDropIconSpriteName();
        Icon_UISprite.MakePixelPerfect();
        // The background is only as wide as the text, so that it hides little of the fight.
        foreach (var plate in (UISprite[])[BG_UISprite, Flash_UISprite])
            plate.SetSize(IconAndRim + (int)Name_UILabel.PrintedSize.X, plate.Height);
        // Aligned to the right edge of its container.
        transform.LocalPosition = new Vector3(SlideWidth - BG_UISprite.Width, 0, 0);
        Flash_UISprite.Alpha = 0;
        currentState = SlideoutState.FadingIn;
        Game.StartCR(TweenRoutines.Fade(CmpLootSlideout_UIWidget, 0, 1, ANIMATION_TIME, onFinished: FadeInFinished));
    }

    /// <summary>
    /// The showing time starts here and not in SetContent, so the fade-in doesn't use any of it.
    /// </summary>
    void FadeInFinished()
    {
        (currentState, _currentShowingTime) = (SlideoutState.Showing, MAX_SHOWING_TIME);
        Audio.PlaySound(SoundFXType.UiSkillUpgrade);
        Game.StartCR(FlashCR());
    }

    IEnumerator FlashCR()
    {
        yield return TweenRoutines.Fade(Flash_UISprite, 0, 0.4f, FlashTime);
        // The flash stays at its brightest for 0.2 - 0.125 = 0.075 seconds before it fades.
        yield return TweenRoutines.Fade(Flash_UISprite, 0.4f, 0, FlashTime, startDelay: 0.2f - FlashTime);
    }

    public void Tick(float dt)
    {
        if (currentState == SlideoutState.Showing && Game.DecrementTimer(ref _currentShowingTime, dt))
            SlideOut();
    }

    public void SlideOut()
    {
        // Ignores calls during the fade-in and repeated calls during the exit, so the move and its
        // callback can't be started twice.
        if (currentState != SlideoutState.Showing)
            return;
        currentState = SlideoutState.SlidingOut;
        var place = transform.LocalPosition;
        moving = Game.StartCR(TweenRoutines.Move(transform, place, place with { X = SlideWidth }, ANIMATION_TIME, finishAction: SlideOutFinished));
    }

    void SlideOutFinished()
    {
        // Must come before Destroy, which clears the callback.
        _slideoutCallback?.Invoke();
        Destroy();
    }

    public override void Destroy()
    {
        base.Destroy();
        // If the notice is destroyed during its exit, this keeps SlideOutFinished from running
        // later on an object that is already back in the pool.
        moving?.Stop();
        // A pooled object must not keep the callback of its last use.
        _slideoutCallback = null;
        ObjectPooling.Despawn(this, cmpName);
    }
}
