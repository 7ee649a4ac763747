/*
 * Holds the data of one ability as plain fields, without any logic, and the fixed ids of three
 * abilities.
 */
namespace Emberway;

/// <summary>An ability in the form that <see cref="Ability_Def"/> has replaced.</summary>
public class OLD_AbilityDef_DO_NOT_USE
{
    public const int ENCHANT_ABILITY_DEF_ID = 3;
    public const int MIGHTY_SWING_DEF_ID = 8;
    public const int FIREBALL_ABILITY_DEF_ID = 24;

    public int id;
    public bool disabled;
    public AbilityDefAttributeType attribute;
    public DamageElement damageSubtype;
    public int abilityPoints;
    public int cooldownSeconds;
    /// <summary>
    /// Starts empty instead of null, so it can be looped over unchecked.
    /// </summary>
    public AbilityAttributeDef[] attributes = [];
    public List<DelayedSoundFX> useSounds = [];
    public SoundSequenceType soundSequence;
}
