namespace Emberway;

/// <summary>Clips that several views share.</summary>
public class UIOrvAnimClips : OrvData
{
    public UIOrvAnimClip? gemsClip;
    public UIOrvAnimClip? coinsClip;
    public UIOrvAnimClip? bossHpAppear;
    public UIOrvAnimClip? bossHPDisapear;

    /// <summary>Once, on an animator that shows itself for it. Other currencies have none.</summary>
    public void PlayCurrencyClip(UIOrvAnimator animator, CurrencyType type)
    {
        if (type == CurrencyType.Gold)
            animator.PlayOneShotAnim(coinsClip);
        else if (type == CurrencyType.Gem)
            animator.PlayOneShotAnim(gemsClip);
    }
}
