namespace Emberway.Tests.Classes;

/// <summary>The four classes as the game's content defines them.</summary>
public sealed class ClassContentTests : IDisposable
{
    static readonly Attrib[] needed =
    [
        Attrib.Health,
        Attrib.AbilityPoints,
        Attrib.AbilityPointRegen,
        Attrib.Speed,
        Attrib.Acceleration,
        Attrib.CriticalRate,
        Attrib.CriticalDamage,
        Attrib.UnlockedSuper,
        Attrib.Damage,
        Attrib.DPS,
    ];

    readonly string folder = Directory.CreateTempSubdirectory("emberway").FullName;

    public ClassContentTests()
    {
        GameContent.Open();
        Game.UseSaveLocation(folder);
        DefManager.LoadAllDefs(true);
        PlatformManager.saveData = Game.LoadPlatformData();
        PlayerManager.SetData(PlatformManager.saveData.playerData);
    }

    public void Dispose()
    {
        CipherSettings.ResetStatics();
        Launcher.Stop();
        DefManager.Reset();
        Game.player = null!;
        Directory.Delete(folder, true);
    }

    [Theory]
    [InlineData(CharacterClass.Adventurer)]
    [InlineData(CharacterClass.Warrior)]
    [InlineData(CharacterClass.Mage)]
    [InlineData(CharacterClass.Rogue)]
    public void Every_class_has_its_attributes_and_grows_stronger(CharacterClass characterClass)
    {
        var hero = Game.player = ActorFactory.CreatePlayer();
        var inst = new CharacterClassInst { classDefId = characterClass, level = 1 };
        PlayerManager.AddClassInstance(inst);
        hero._classInst = inst = PlayerManager.GetClassInstance(characterClass)!;
        inst.Equip(EquipSlotType.Weapon, 0, PlayerManager.GetAllGear().First(gear => gear.GearDef.type == GearType.Weapon).gearDefId);
        var before = 0f;
        foreach (var level in (int[])[1, 30, 99])
        {
            inst.level = level;
            inst.TryAddingNewSkills();
            hero.RefreshAttributes();
            Assert.All(needed, attribute => Assert.True(hero.GetAttributeValue(attribute) > 0, $"{characterClass} {level}: {attribute}"));
            Assert.True(hero.GetATK() + hero.GetMATK() > before);
            before = hero.GetATK() + hero.GetMATK();
        }
        Assert.Equal(inst.GetAllSkillInstances().Count, inst.GetAllSkillInstances().Count(skill => skill.validAgainstDef));
    }

    [Fact]
    public void Skill_and_ability_texts_have_no_empty_placeholder_or_zero()
    {
        foreach (var skill in DefManager._skillDefs.Values)
        {
            var text = skill.LocalizedDesc;
            Assert.False(
                text.Contains('{') || text.Contains("]0[") || text.Contains("]0%") || text.StartsWith("skill_", StringComparison.Ordinal),
                $"{skill.niceName}: {text}"
            );
        }
        foreach (var ability in DefManager.GetAllAbilityDefs())
            Assert.False(
                ability.LocalizedDescription.Contains('{') || ability.LocalizedDescription.Contains("]0["),
                $"{ability.niceName}: {ability.LocalizedDescription}"
            );
    }

    [Fact]
    public void Every_status_effect_has_its_record()
    {
        for (var type = StatusEffectType.Burn; type < StatusEffectType.Count; type++)
            Assert.True(DefManager.GetStatusEffect(type) is { } def && (def.duration > 0 || def.indefiniteDuration), type.ToString());
    }
}
