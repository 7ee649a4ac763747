using Emberway.Utils;

namespace Emberway;

/// <summary>A spider's web over the button. It must be tapped away.</summary>
public sealed partial class CmpHudButton
{
    Action? _webbedCallbackCache;

    /// <summary>0 is free.</summary>
    public int webTapsLeft;

    /// <summary>What a tap does, as soon as no web is in its way.</summary>
    public void Bind(Action callback)
    {
        button.clickSound = SoundFXType.None;
        if (webTapsLeft > 0)
            _webbedCallbackCache = callback;
        else
            button.clickCallback = callback;
    }

    /// <summary>Another web over the first changes nothing.</summary>
    public void StartWebButton()
    {
        if (webTapsLeft > 0)
            return;
        webTapsLeft = Game.Def.tapsToBreakHUDWeb;
        if (button.clickCallback != WebTap)
            _webbedCallbackCache = button.clickCallback;
        button.clickCallback = WebTap;
        (AnimatedSprite_UISprite.FlipX, AnimatedSprite_UISprite.FlipY) = (Utils.Random.Bool(), Utils.Random.Bool());
        AnimatedSprite_OrvUIAnim.onAnimationFinished = WebButton;
        AnimatedSprite_OrvUIAnim.PlayAnimation(UIAnimationType.HUDWebStart);
    }

    void WebButton()
    {
        AnimatedSprite_OrvUIAnim.onAnimationFinished = null;
        AnimatedSprite_OrvUIAnim.PlayAnimation(Utils.Random.Bool() ? UIAnimationType.HUDWebVariant1 : UIAnimationType.HUDWebVariant2);
    }

    void WebTap()
    {
        if (webTapsLeft < 1)
            return;
        webTapsLeft--;
        TweenRoutines.Pop(AnimatedSprite_OrvUIAnim.Transform);
        if (webTapsLeft > 0)
        {
            Audio.PlaySound(SoundFXType.BattleAbilityWebbedDisabled);
            return;
        }
        Audio.PlaySound(SoundFXType.BattleAbilityWebbedBroken);
        EndWebButton();
        ScreenHUD.instance.OrNone()?.WebBroken();
    }

    /// <summary>The button works again at once; the last threads only have to fall.</summary>
    public void EndWebButton()
    {
        FreeFromWeb();
        AnimatedSprite_OrvUIAnim.onAnimationFinished = StopSuperActiveEffect;
        AnimatedSprite_OrvUIAnim.PlayAnimation(UIAnimationType.HUDWebEnd);
    }

    /// <summary>No web outlives its run.</summary>
    public void FreeFromWeb()
    {
        if (_webbedCallbackCache is not null)
            button.clickCallback = _webbedCallbackCache;
        (_webbedCallbackCache, webTapsLeft) = (null, 0);
    }
}
