namespace Emberway;

/// <summary>What the road does to him and asks of him.</summary>
public sealed partial class Player
{
    public FootStepType footStepType = FootStepType.Dust;
    public int footStepPaletteVariant;

    /// <summary>How many things his present swing has struck.</summary>
    public int thingsHitByAttack;

    public int GetConditionalValue(Condition condition) => ConditionValues.Get(this, condition);

    public void SetTrailType(FootStepType newType, int footStepPaletteVariant) => (footStepType, this.footStepPaletteVariant) = (newType, footStepPaletteVariant);

    public void CountHit() => thingsHitByAttack++;

    public bool IsAdventurerSuperActive() => false;

    public void PlayAnimation(string name, bool forcePlay, float speedMultiplier) => Object.GetInChildren<OrvAnimator>(true)?.PlayAnimationName(name, forcePlay, speedMultiplier);

    public void EnterOutpost() => StopWalking(0, null);
}
