using Emberway.Engine;

namespace Emberway.Tests.Content.Rules;

/// <summary>Everything that can appear in a bag or a list has its icon in one of the atlases.</summary>
public sealed class IconsAreDrawn : Rule
{
    public override IEnumerable<string> Broken(WholeContent content)
    {
        var drawn = Resources
            .Names("Atlases")
            .SelectMany(atlas => Resources.Load<SpriteSet>($"Atlases/{atlas}")?.Sprites ?? [])
            .Select(sprite => sprite.Name[(sprite.Name.LastIndexOf('/') + 1)..])
            .ToHashSet();
        var wanted = Numbered("gear_icon_", DefManager.GetAllGearDefs().Select(gear => gear.id))
            .Concat(Numbered("item_icon_", DefManager.GetAllItemDefs().Select(item => item.id)))
            .Concat(Numbered("ability_icon_", DefManager.GetAllAbilityDefs().Select(ability => ability.id)))
            .Concat(Numbered("enchant_icon_", content.All<AbilityEnchantment>().Select(entry => entry.Record.id)))
            .Concat(Numbered("skill_icon_", content.All<SkillDef>().Select(entry => entry.Record.id)))
            .Concat(Numbered("relic_icon_", content.All<Relic>().Select(entry => entry.Record.id)))
            .Concat(Numbered("tool_icon_", content.All<ToolDef>().Select(entry => entry.Record.id)))
            .Concat(Numbered("icon_tool_mod_", content.All<ToolModDef>().Select(entry => entry.Record.id)))
            .Concat(Numbered("keyitem_icon_", content.All<KeyItemDef>().Select(entry => entry.Record.id)))
            .Concat(Numbered("chest_icon_", content.All<ChestDef>().Select(entry => entry.Record.id)))
            .Concat(Numbered("achievement_icon_", content.All<PlayerAchievementDef>().Select(entry => entry.Record.id)))
            .Concat(Numbered("player_perk_icon_", DefManager.GetAllPlayerPerkDefs().Select(perk => perk.id)))
            .Concat(Numbered("blessing_icon_", DefManager.GetBlessingDefs().Select(blessing => blessing.id)))
            .Concat(Numbered("status_effect_", content.All<StatusEffectDef>().Select(entry => entry.Record.id)))
            .Concat(Numbered("icon_monster_s_", Game.Def.MonsterDefs.monsterDefs.Select(monster => monster.id)))
            .Concat(Numbered("icon_monster_l_", Game.Def.MonsterDefs.monsterDefs.Select(monster => monster.id)))
            .Concat(Numbered("fish_", content.All<FishDef>().Select(entry => entry.Record.id)))
            .Concat(Numbered("minigame_icon_", content.All<MinigameDef>().Select(entry => entry.Record.id)));
        return wanted.Where(icon => !drawn.Contains(icon)).Select(icon => $"there is no icon {icon}");
    }

    static IEnumerable<string> Numbered(string family, IEnumerable<int> ids) => ids.Select(id => family + id);
}
