namespace Emberway;

/// <summary>An ability that makes the hero run faster while it is active.</summary>
public abstract class RushAbility : BattleAbility
{
    RawAttributeBonus? speedBonusAttrib;

    /// <param name="bonus">1 doubles the hero's speed.</param>
    protected void SpeedUp(float bonus, float acceleration)
    {
        SlowDown();
        speedBonusAttrib = new RawAttributeBonus(Attrib.MoveSpeedModifier, bonus * 100, 0, false);
        player.attributes.AddRawBonus(speedBonusAttrib);
        player.currentAcceleration = acceleration;
    }

    protected void SlowDown()
    {
        if (speedBonusAttrib is null)
            return;
        player.attributes.RemoveRawBonus(speedBonusAttrib);
        // Doesn't restore the acceleration from before the use: the hero may have stood still in front of a boss who is dead by now.
        player.currentAcceleration = player.GetAcceleration();
        speedBonusAttrib = null;
    }

    public override void ApplyActiveAttributeModifiers(Attributes attributes)
    {
        if (speedBonusAttrib is not null)
            attributes.AddRawBonus(speedBonusAttrib);
    }

    public override void Cleanup() => SlowDown();
}
