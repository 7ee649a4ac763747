namespace Emberway.Tests.Content.Rules;

/// <summary>Every record has the name and description that are looked up by its number.</summary>
public sealed class RecordsHaveTexts : Rule
{
    public override IEnumerable<string> Broken(WholeContent content)
    {
        var wanted = Numbered("gear", DefManager.GetAllGearDefs().Select(gear => gear.id))
            .Concat(Numbered("item", DefManager.GetAllItemDefs().Select(item => item.id)))
            .Concat(Numbered("ability", DefManager.GetAllAbilityDefs().Select(ability => ability.id)))
            .Concat(DefManager.GetAllAbilityDefs().Select(ability => $"ui_ability_next_{ability.id}"))
            .Concat(Numbered("skill", content.All<SkillDef>().Select(entry => entry.Record.id)))
            .Concat(Numbered("relic", content.All<Relic>().Select(entry => entry.Record.id)))
            .Concat(Numbered("tool", content.All<ToolDef>().Select(entry => entry.Record.id)))
            .Concat(Numbered("tool_mod", content.All<ToolModDef>().Select(entry => entry.Record.id)))
            .Concat(Numbered("keyitem", content.All<KeyItemDef>().Select(entry => entry.Record.id)))
            .Concat(Numbered("achievement", content.All<PlayerAchievementDef>().Select(entry => entry.Record.id)))
            .Concat(Numbered("player_perk", DefManager.GetAllPlayerPerkDefs().Select(perk => perk.id)))
            .Concat(Numbered("blessing", DefManager.GetBlessingDefs().Select(blessing => blessing.id)))
            .Concat(Numbered("status_effect", content.All<StatusEffectDef>().Select(entry => entry.Record.id)))
            .Concat(Numbered("special_attack", Game.Def.specialAttackDefs.specialAttackData.Where(attack => !attack.isDefault).Select(attack => attack.id)))
            .Concat(Numbered("enemy", Game.Def.MonsterDefs.monsterDefs.Select(monster => monster.id)))
            .Concat(
                content
                    .Values<MonsterMasteryRewardType>()
                    .Where(entry => entry.Value >= 0)
                    .Select(entry => $"ui_monster_mastery_desc_{(int)entry.Value}")
                    .Distinct()
            )
            .Concat(Numbered("minigame", content.All<MinigameDef>().Select(entry => entry.Record.id)))
            .Concat(Numbered("character_class", content.All<CharacterClassDef>().Select(entry => (int)entry.Record.id)))
            .Concat(content.All<ChestDef>().Select(entry => $"chest_name_{entry.Record.id}"))
            .Concat(content.All<FishDef>().Select(entry => $"ui_fish_name_{entry.Record.id}"))
            .Concat(
                content
                    .Values<Attrib>()
                    .Where(entry => entry.Value != Attrib.None && entry.Place.StartsWith("gearDefs", StringComparison.Ordinal))
                    .Select(entry => $"ui_attrib_name_{(int)entry.Value}")
            );
        return wanted.Where(token => !content.Texts.Contains(token)).Select(token => $"there is no text \"{token}\"");
    }

    static IEnumerable<string> Numbered(string family, IEnumerable<int> ids) => ids.SelectMany(id => new[] { $"{family}_name_{id}", $"{family}_desc_{id}" });
}
