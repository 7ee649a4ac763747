namespace Emberway;

/// <summary>Clips that are used by several views.</summary>
public class UIOrvAnimClips : OrvData
{
    public UIOrvAnimClip? gemsClip;
    public UIOrvAnimClip? coinsClip;
    public UIOrvAnimClip? bossHpAppear;
    public UIOrvAnimClip? bossHPDisapear;

    /// <summary>Plays the currency's clip once, on an animator that is visible only meanwhile. Some currencies have no clip.</summary>
    public void PlayCurrencyClip(UIOrvAnimator animator, CurrencyType type)
    {
        if (type == CurrencyType.Gold)
            animator.PlayOneShotAnim(coinsClip);
        else if (type == CurrencyType.Gem)
            animator.PlayOneShotAnim(gemsClip);
    }
}
