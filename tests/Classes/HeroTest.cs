namespace Emberway.Tests.Classes;

/// <summary>A hero of level 5 whose class gives only the attributes that a test sets.</summary>
public abstract class HeroTest : Profile.ProfileTest
{
    protected readonly Player hero;
    protected readonly CharacterClassInst inst;
    readonly CharacterClassDef classDef = new() { id = CharacterClass.Adventurer };

    protected HeroTest()
    {
        GameContent.Open();
        DefManager._gearValues = new GlobalGearValues
        {
            minWeaponAttackTime = 0.1f,
            weaponStats = [new WeaponBaseStats { subtype = GearSubtype.Sword, attackRate = 1 }],
        };
        DefManager._gearValues.Initialize();
        DefManager._classDefs = new() { [CharacterClass.Adventurer] = classDef };
        DefManager.globalPlayerDataFile = new GlobalPlayerDataFile { gearMilestones = [], abilityMilestones = [] };
        (DefManager._skillTreeDefs, DefManager._skillDefs, DefManager._abilityDefs) = ([], [], []);
        AI_DefManager.relicsData = new RelicsDataFile();
        Start();
        inst = PlayerManager.CurrentClassInst!;
        inst.level = 5;
        Game.player = hero = ActorFactory.CreatePlayer();
        hero._classInst = inst;
    }

    /// <summary>Sets the attributes that the class gives; all others are 0.</summary>
    protected Attributes With(params (Attrib Attribute, float Value)[] given)
    {
        classDef.attributes = [.. given.Select(entry => new CharacterAttributeDef { attribute = entry.Attribute, baseValue = entry.Value })];
        return hero.RefreshAttributes();
    }

    protected static StatusEffectDef Define(StatusEffectType type, params (Attrib Attribute, float Value)[] given)
    {
        var def = new StatusEffectDef
        {
            type = type,
            isPositive = true,
            duration = 10,
            applyAttributesToTarget = true,
        };
        def.attributes = [.. given.Select(entry => new StatusEffectAttribute { attribute = entry.Attribute, baseValue = entry.Value })];
        return DefManager._statusEffects[type] = def;
    }

    protected static GearInstance Own(GearDef def)
    {
        DefManager._gearDefs[def.id] = def;
        var gear = new GearInstance { gearDefId = def.id, level = 1 };
        PlayerManager.AddGearInstance(gear);
        return gear;
    }
}
