namespace Emberway;

/// <summary>Abilities and skills of a new hero and of a more advanced one, for <see cref="ViewExhibit"/>.</summary>
sealed class LearningExamples : ViewExamples
{
    protected override Dictionary<UISubType, Action[]> Examples { get; } =
        new()
        {
            [UISubType.SubScreenSkills_V3] = [() => Skills(5), () => Skills(6), () => Skills(2), UI.ShowSkillsPopup, LastSkills],
            [UISubType.SubScreenAbilities_V3] =
            [
                () => Abilities(_ => { }),
                () => Abilities(view => view.SwitchMode()),
                () => Abilities(view => Choose(view, 3).EnableEquipMode(true)),
                () => Abilities(view => Choose(view, 7)),
                () => Abilities(view => Choose(view, 9)),
                () => UI.ShowAbilityPopup(0),
            ],
        };

    static CharacterClassInst Hero => PlayerManager.CurrentClassInst!;

    static void Skills(int chosen)
    {
        (Hero.level, Hero.skillPoints) = (12, 3);
        Hero.TryAddingNewSkills();
        (Hero.GetSkillInstance(1)!.level, Hero.GetSkillInstance(5)!.level) = (5, 3);
        Hero.TryAddingNewSkills();
        ShowSkill(chosen);
    }

    /// <summary>The end of the tree, as a legend sees it.</summary>
    static void LastSkills()
    {
        (Hero.level, Hero.skillPoints) = (DefManager.MaxLevel, 7);
        var nodes = DefManager.GetSkillTree(Hero.classDefId)!.GetAllNodes();
        foreach (var node in nodes)
            Hero.AddSkillInstance(
                new SkillInst
                {
                    classDefId = (int)Hero.classDefId,
                    skillDefId = node.skillDefId,
                    level = node.MaxLevel,
                }
            );
        var last = nodes.MaxBy(node => node.visualOrder)!.skillDefId;
        Hero.GetSkillInstance(last)!.level--;
        ShowSkill(last);
    }

    static void ShowSkill(int chosen)
    {
        UI.ShowSkillsPopup();
        Game.DelayedFunction(
            () => SubScreenSkills_V3.instance!.SkillTree_UISkillTree.currentSkills.Find(slot => slot.skillDef!.id == chosen)!.button.RunButtonCode(),
            0.5f
        );
    }

    static void Abilities(Action<SubScreenAbilities_V3> then)
    {
        Hero.level = 12;
        PlayerManager.ModifyGold(4200, true);
        Hero.TryAddingAbilities([3, 4, 6], false);
        var slash = Hero.GetAbilityInstance(6)!;
        slash.level = 14;
        slash.AddEnchantment(1);
        slash.EquipOnCurrentClass(0);
        Hero.GetAbilityInstance(4)!.EquipOnCurrentClass(1);
        UI.ShowAbilityPopup(0);
        Game.DelayedFunction(() => then(SubScreenAbilities_V3.instance!), 0.5f);
    }

    static SubScreenAbilities_V3 Choose(SubScreenAbilities_V3 view, int abilityId)
    {
        view.Cells.First(cell => cell.def!.id == abilityId).Clicked();
        return view;
    }
}
