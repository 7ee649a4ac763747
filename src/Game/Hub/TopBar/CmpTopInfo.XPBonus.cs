/*
 * Shows on each bar whether the shared experience blessing is active. RefreshXPBonus runs on every
 * refresh and tick, compares the blessing with what this bar last showed, and starts the opening
 * or closing animation when they differ.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>The experience bar glitters while a blessing increases experience.</summary>
public sealed partial class CmpTopInfo
{
    const float XP_BLESSING_FADE_TIME = 0.5f;

    static IActiveEffect? _xpBlessing;

    UISprite HeroXpBarBonus_UISprite = null!;
    UIOrvAnimator HeroXpBarBonus_UIOrvAnimator = null!;
    Transform HeroXpBarBonus_T = null!;
    Transform HeroXpBarFlash_T = null!;
    UIOrvAnimator HeroXpBarFlash_UIOrvAnimator = null!;

    bool _xpBlessingActive;
    Routine? xpMotion;

    /// <summary>Set by the blessing; removed automatically when it ends.</summary>
    public static void SetXPBlessing(IActiveEffect? blessing)
    {
        _xpBlessing = blessing;
        RefreshAll();
    }

    void RefreshXPBonus()
    {
        // Expiry is found by asking here. Clearing the shared field makes the other bars end
        // theirs at their next refresh.
        if (_xpBlessing?.IsActiveEffectExpired() == true)
            _xpBlessing = null;
        if (_xpBlessingActive == _xpBlessing is not null)
            return;
        _xpBlessingActive = !_xpBlessingActive;
        // Both animations switch the same objects, so the running one must stop first.
        Game.StopCR(ref xpMotion);
        xpMotion = Game.StartCR(_xpBlessingActive ? StartXPBonus() : EndXPBonus());
    }

    IEnumerator StartXPBonus()
    {
        HeroXpBarBonus_T.SetActive(false);
        HeroXpBarFlash_T.SetActive(true);
        HeroXpBarFlash_UIOrvAnimator.Play(true);
        yield return Wait.Seconds(HeroXpBarFlash_UIOrvAnimator.CurrentClipTotalTime);
        HeroXpBarFlash_T.SetActive(false);
        // An earlier ending leaves the alpha at 0.
        HeroXpBarBonus_UISprite.Alpha = 1;
        HeroXpBarBonus_T.SetActive(true);
        HeroXpBarBonus_UIOrvAnimator.Play();
    }

    IEnumerator EndXPBonus()
    {
        // The blessing may end during the opening flash, whose own routine was then stopped before
        // hiding it.
        HeroXpBarFlash_T.SetActive(false);
        yield return TweenRoutines.Fade(HeroXpBarBonus_UISprite, 1, 0, XP_BLESSING_FADE_TIME);
        HeroXpBarBonus_T.SetActive(false);
    }

    void ResetXPBonus()
    {
        Game.StopCR(ref xpMotion);
        // The blessing itself stays set, so a bar reused from the pool plays the opening again if
        // it still lasts.
        _xpBlessingActive = false;
        HeroXpBarFlash_T.SetActive(false);
        HeroXpBarBonus_T.SetActive(false);
    }
}
