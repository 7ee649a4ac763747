namespace Emberway;

/// <summary>The cooldowns of certain perks.</summary>
public class GearPerkTimers : OrvData
{
    public float terrorVeilCooldown = 30;
    public float spectralRaimentCooldown = 30;
    public float endlessStrikesCooldown = 30;
    public float nobleCrownCooldown = 30;
    public float lastDitchCooldown = 120;
    public float lastBreathCooldown = 120;
    public float safetyMeasuresCooldown = 120;
    public float staticShockAttackCooldown = 15;
    public float brillianceMantleCooldown = 180;
    public float theEndCooldown = 60;
    public float quakeOnAttackCooldown = 120;
    public float theAbsolultedEffectCooldown = 30;
    public float sovereignMailCooldown = 120;
    public float azureCooldown = 300;
    public float nightmaresEmbraceTimer = 180;
    public int omniHelmHitCounter = 10;
    public int staticShockAttackCounter = 5;
    public int thunderPlateHitCounter = 20;
    public float nobleBulwarkEffectCooldown = 10;
    public Vector2 nobleBulwarkKnockback = new(0, 0.3f);
    public Vector2 nobleBulwarkCollisionOffset = new(0, 1.4f);
    public float nobleBulwardCollisionRadius = 1.5f;
    public float solarFlareCooldown = 120;
    public Vector2 solarFlareCollisionOffset = new(0, 1.4f);
    public float solarFlareCollisionRadius = 1.5f;
    public int theAbsoluteEffectNumRandomEnemies = 5;
}
