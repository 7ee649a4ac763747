using Emberway.Utils;

namespace Emberway;

/// <summary>Shows for two seconds what the hero has picked up.</summary>
public sealed class CmpLootSlideout : OrvCmp
{
    const string cmpName = "CmpLootSlideout";
    const float ANIMATION_TIME = 0.1f;
    const float MAX_SHOWING_TIME = 2;
    const float ReadingTime = 0.8f;
    const float Y_OFFSET = 13;
    const float SlideWidth = 108;
    const int IconAndRim = 22;
    const float FlashTime = 0.125f;

    UIWidget CmpLootSlideout_UIWidget = null!;
    UISprite BG_UISprite = null!;
    UISprite Icon_UISprite = null!;
    UILabel Name_UILabel = null!;
    UISprite Flash_UISprite = null!;

    Action<CmpLootSlideout>? _slideoutCallback;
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

    /// <summary>The position of a notice, aligned to the right edge of its container.</summary>
    Vector3 Slot(int index) => new(SlideWidth - BG_UISprite.Width, index * Y_OFFSET, 0);

    public void SetContent(ILootDrop loot, int index, Action<CmpLootSlideout> callback)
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
        transform.LocalPosition = Slot(index);
        Flash_UISprite.Alpha = 0;
        currentState = SlideoutState.FadingIn;
        Game.StartCR(TweenRoutines.Fade(CmpLootSlideout_UIWidget, 0, 1, ANIMATION_TIME, onFinished: FadeInFinished));
    }

    void FadeInFinished()
    {
        (currentState, _currentShowingTime) = (SlideoutState.Showing, MAX_SHOWING_TIME);
        Audio.PlaySound(SoundFXType.UiSkillUpgrade);
        Game.StartCR(FlashCR());
    }

    IEnumerator FlashCR()
    {
        yield return TweenRoutines.Fade(Flash_UISprite, 0, 0.4f, FlashTime);
        yield return TweenRoutines.Fade(Flash_UISprite, 0.4f, 0, FlashTime, startDelay: 0.2f - FlashTime);
    }

    public void Tick(float dt)
    {
        if (currentState == SlideoutState.Showing && Game.DecrementTimer(ref _currentShowingTime, dt))
            SlideOut();
    }

    public void SlideOut()
    {
        if (currentState != SlideoutState.Showing)
            return;
        currentState = SlideoutState.SlidingOut;
        MoveTo(transform.LocalPosition with { X = SlideWidth }, SlideOutFinished);
    }

    /// <summary>Called when a notice below this one has disappeared.</summary>
    public void MoveDown(int index)
    {
        if (currentState != SlideoutState.SlidingOut)
            MoveTo(Slot(index), null);
    }

    void MoveTo(Vector3 place, Action? finished)
    {
        moving?.Stop();
        moving = Game.StartCR(TweenRoutines.Move(transform, transform.LocalPosition, place, ANIMATION_TIME, finishAction: finished));
    }

    void SlideOutFinished()
    {
        _slideoutCallback?.Invoke(this);
        Destroy();
    }

    public override void Destroy()
    {
        base.Destroy();
        moving?.Stop();
        _slideoutCallback = null;
        ObjectPooling.Despawn(this, cmpName);
    }
}
