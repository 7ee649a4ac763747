namespace Emberway;

public class AttackChainPhase
{
    public PlayerAnimations animation = PlayerAnimations.Attack;
    public float damageMultiplier;
    public bool dmgMultiplierIncreasedBySkill;
    public float knockbackMultiplier;
    public float targetAnimTime = 1;
    public Spawnables spawnables = new();
}
