namespace Emberway.Tests.Content.Rules;

/// <summary>Some bonuses only work with certain weapons or on certain monsters. Gear that promises them must be able to use them.</summary>
public sealed class GearKeepsItsWord : Rule
{
    public override IEnumerable<string> Broken(WholeContent content) =>
        from gear in DefManager.GetAllGearDefs()
        from bonus in gear.attribs
        where IsIdle(bonus.attribute, gear)
        select $"{gear.niceName} promises {bonus.attribute}, which does nothing there";

    static bool IsIdle(Attrib bonus, GearDef gear) =>
        bonus switch
        {
            // They raise the physical attack.
            Attrib.SwordMeleeDamageIncrease
            or Attrib.StaffMeleeDamageIncrease
            or Attrib.AxeMeleeDamageIncrease
            or Attrib.DaggerMeleeDamageIncrease
            or Attrib.SpearMeleeDamageIncrease
            or Attrib.RodMeleeDamageIncrease => gear.type == GearType.Weapon && Player.UsesMagicDamage(gear.attackElement),
            Attrib.SlimeDodgeChanceDecrease => !Game.Def.MonsterDefs.monsterDefs.Any(monster => monster is { type: MonsterType.Slime, dodgeChance: > 0 }),
            _ => false,
        };
}
