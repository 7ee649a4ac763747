using System.Runtime.CompilerServices;
using Emberway.Utils;

namespace Emberway;

/// <summary>The square button of an ability or an item, with its icon, cooldown and count.</summary>
public sealed class CmpHudButton : OrvCmp
{
    const string cmpName = "CmpHudButton";

    UIWidget CmpHudButton_UIWidget = null!;
    UISprite Button_UISprite = null!;
    OrvButton Button_OrvButton = null!;
    UISprite Shadow_UISprite = null!;
    UISprite Item_UISprite = null!;
    UISprite Cooldown_UISprite = null!;
    UILabel CooldownLabel_UILabel = null!;
    OrvLabel Label_OrvLabel = null!;
    UISprite Cancel_UISprite = null!;
    OrvUIAnim AnimatedSprite_OrvUIAnim = null!;
    UISprite AnimatedSprite_UISprite = null!;

    /// <summary>The index of the button's slot.</summary>
    public int index;

    public BattleAbility? ability;
    public Ability_Def? abilityDef;
    public BattleItem? battleItem;

    public UIWidget main => CmpHudButton_UIWidget;

    public OrvButton button => Button_OrvButton;

    public static CmpHudButton Spawn(Transform parent)
    {
        var made = UIComponents.ObjFromTemplate<CmpHudButton>(cmpName, parent)!;
        made.abilityDef = null;
        made.button.Initialize();
        // The button keeps its look while it is disabled; only its sprite shows the cooldown.
        made.button.SetDisabledSprite(made.Button_UISprite.Sprite);
        made.button.alternateBulgeTransform = made.transform;
        made.ResetState(false);
        return made;
    }

    public void ResetState(bool playEquippedEffect)
    {
        glow = null;
        Shadow_UISprite.Object.SetActive(false);
        Cancel_UISprite.Object.SetActive(false);
        CooldownLabel_UILabel.Object.SetActive(false);
        AnimatedSprite_OrvUIAnim.Object.SetActive(webTapsLeft > 0);
        unlockedAnim_T.Object.SetActive(false);
        Item_UISprite.Sprite = "";
        Cooldown_UISprite.FillAmount = 0;
        Label_OrvLabel.label.Text = "";
        if (ScreenHUD.InRunUnlockEnabled && playEquippedEffect)
            InRunUnlock();
    }

    public void SetContent(BattleItem? item)
    {
        battleItem = item;
        if (item is not null)
            item.button = this;
    }

    public void SetContent(BattleAbility? shown)
    {
        ability = shown;
        if (shown is null)
            return;
        abilityDef = shown.AbilityDef;
        shown.button = this;
    }

    /// <summary>For buttons that show neither an ability nor an item.</summary>
    public void ShowPicture(SpriteSet? atlas, string picture)
    {
        // Cleared first, so that the old name isn't looked up in the new atlas.
        Item_UISprite.Sprite = "";
        (Item_UISprite.Atlas, Item_UISprite.Sprite) = (atlas, picture);
    }

    /// <param name="rest">The remaining part of the cooldown, 0 to 1; also 1 when the button can't be used for another reason.</param>
    /// <param name="seconds">The remaining seconds, shown during the cooldown.</param>
    public void Show(string icon, float rest, int seconds, bool ready, bool waitsForTarget)
    {
        Item_UISprite.Sprite = icon;
        Cooldown_UISprite.FillAmount = rest;
        Button_UISprite.Sprite = ready ? "hud_slot" : "hud_slot_dim";
        var counts = rest > 0 && seconds > 0;
        CooldownLabel_UILabel.Object.SetActive(counts);
        if (counts)
            CooldownLabel_UILabel.Text = seconds.ToString();
        Cancel_UISprite.Object.SetActive(waitsForTarget);
    }

    public void ShowLabel(ref DefaultInterpolatedStringHandler text, UILabelColorType color, UILabelStrokeType stroke)
    {
        Label_OrvLabel.label.SetText(ref text);
        if (Label_OrvLabel.newStyle.color != color || Label_OrvLabel.newStyle.stroke != stroke)
            Label_OrvLabel.SetColorAndStroke(color, stroke);
    }

    public void ShowShadow(bool shown) => Shadow_UISprite.Object.SetActive(shown);

    public void ShowEmpty()
    {
        Show("", 0, 0, ready: false, waitsForTarget: false);
        ShowShadow(false);
        Label_OrvLabel.label.Text = "";
    }

    // The button's effects.

    const float UNLOCKED_WAIT_TIME = 1.25f;
    const float UNLOCKED_SHOW_TIME = 3.33f;
    const float UNLOCKED_FADE_TIME = 1.66f;

    /// <summary>The glow of a super form that is ready or active. It goes on after each short effect.</summary>
    UIAnimationType? glow;

    Transform unlockedAnim_T = null!;
    UISprite unlocked_bg_anim_UISprite = null!;
    Transform unlocked_fg_anim_T = null!;
    UIOrvAnimator unlocked_fg_anim_UIOrvAnimator = null!;
    Routine? unlocking;

    /// <summary>Called when the button was used and when it is ready again.</summary>
    public void PlayButtonFlashEffect()
    {
        TweenRoutines.Pop(transform);
        PlayOnce(UIAnimationType.ButtonFlash);
    }

    public void PlayCooldownReduceEffect() => PlayOnce(UIAnimationType.CooldownReduce);

    public void PlaySuperGainEffect() => PlayOnce(UIAnimationType.SuperGain);

    public void PlaySuperReadyEffect()
    {
        glow = UIAnimationType.SuperReadyLoop;
        PlayOnce(UIAnimationType.SuperReady);
    }

    public void PlaySuperReadyLoop()
    {
        glow = UIAnimationType.SuperReadyLoop;
        if (webTapsLeft == 0)
            GlowOn();
    }

    public void PlaySuperActivateEffect()
    {
        glow = UIAnimationType.SuperActiveLoop;
        PlayOnce(UIAnimationType.SuperActiveFlash);
    }

    public void StopSuperActiveEffect()
    {
        glow = null;
        GlowOn();
    }

    /// <summary>The web isn't replaced by other animations.</summary>
    void PlayOnce(UIAnimationType type)
    {
        if (webTapsLeft > 0)
            return;
        // A web may have left the sprite mirrored.
        (AnimatedSprite_UISprite.FlipX, AnimatedSprite_UISprite.FlipY) = (false, false);
        AnimatedSprite_OrvUIAnim.onAnimationFinished = GlowOn;
        AnimatedSprite_OrvUIAnim.PlayAnimation(type);
    }

    void GlowOn()
    {
        AnimatedSprite_OrvUIAnim.onAnimationFinished = null;
        if (glow is { } loop)
            AnimatedSprite_OrvUIAnim.PlayAnimation(loop);
        else
            AnimatedSprite_OrvUIAnim.Object.SetActive(false);
    }

    /// <summary>Makes the button glow until the player has learnt what it does.</summary>
    public void Glow(bool on)
    {
        unlocked_bg_anim_UISprite.Color = Color.White;
        unlockedAnim_T.SetActive(on);
        unlocked_fg_anim_T.SetActive(false);
    }

    /// <summary>True for a few seconds after the slot has got its first content during a run.</summary>
    public bool IsNew => unlocking is { Running: true };

    /// <summary>Plays the effect for the first content of the slot.</summary>
    void InRunUnlock() => unlocking = Game.StartRunCR(InRunUnlockCR());

    /// <summary>An item that has been used up must not look new and ready.</summary>
    public void EndInRunUnlock()
    {
        if (unlocking is null)
            return;
        Game.StopCR(ref unlocking);
        unlockedAnim_T.SetActive(false);
    }

    IEnumerator InRunUnlockCR()
    {
        yield return Wait.SecondsWhile(UNLOCKED_WAIT_TIME, Game.NotPaused);
        unlocked_bg_anim_UISprite.Color = Color.White;
        unlockedAnim_T.Object.SetActive(true);
        unlocked_fg_anim_T.Object.SetActive(true);
        var clip = unlocked_fg_anim_UIOrvAnimator.CurrentClipTotalTime;
        yield return Wait.SecondsWhile(clip, Game.NotPaused);
        unlocked_fg_anim_T.Object.SetActive(false);
        yield return Wait.SecondsWhile(UNLOCKED_SHOW_TIME - clip, Game.NotPaused);
        yield return TweenRoutines.Fade(unlocked_bg_anim_UISprite, 1, 0, UNLOCKED_FADE_TIME);
        unlockedAnim_T.Object.SetActive(false);
    }

    // A spider's web that covers the button and has to be tapped away.

    Action? _webbedCallbackCache;

    /// <summary>0 means that there is no web.</summary>
    public int webTapsLeft;

    /// <summary>Sets the callback for a tap. While there is a web, the callback is kept until the web is gone.</summary>
    public void Bind(Action callback)
    {
        button.clickSound = SoundFXType.None;
        if (webTapsLeft > 0)
            _webbedCallbackCache = callback;
        else
            button.clickCallback = callback;
    }

    /// <summary>Has no effect when there is a web already.</summary>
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

    /// <summary>The web disappears by itself at the end of its animation.</summary>
    void WebButton()
    {
        AnimatedSprite_OrvUIAnim.onAnimationFinished = EndWebButton;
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

    /// <summary>The button works again at once, while the web's last animation is still playing.</summary>
    public void EndWebButton()
    {
        FreeFromWeb();
        AnimatedSprite_OrvUIAnim.onAnimationFinished = GlowOn;
        AnimatedSprite_OrvUIAnim.PlayAnimation(UIAnimationType.HUDWebEnd);
    }

    /// <summary>Removes the web without an animation, for the end of a run.</summary>
    public void FreeFromWeb()
    {
        if (_webbedCallbackCache is not null)
            button.clickCallback = _webbedCallbackCache;
        (_webbedCallbackCache, webTapsLeft) = (null, 0);
    }
}
