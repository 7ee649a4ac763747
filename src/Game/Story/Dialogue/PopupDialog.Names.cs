using System.Globalization;

namespace Emberway;

/// <summary>Replaces names in a line: "{AREA_12}" becomes the name of that area in its own colour.</summary>
public sealed partial class PopupDialog
{
    const string PlayerName = "NAME";
    const string RarityName = "RARITY";

    static readonly string[] kinds =
    [
        "KEYITEM",
        "AREA",
        "MONSTER",
        "TOOL",
        "SKILL",
        "ITEM",
        "CHAR",
        "ABILITY",
        "TOOLMOD",
        "CLASS",
        "MINIGAME",
        PlayerName,
        "GEAR",
        RarityName,
    ];

    public static string GetText(string textToParse, string colorHex) => kinds.Aggregate(textToParse, (text, kind) => ReplaceWithDefName(text, kind, colorHex));

    /// <summary>Marks that can't be resolved stay unchanged.</summary>
    public static string ReplaceWithDefName(string textToParse, string type, string colorHex)
    {
        if (type == PlayerName)
            return textToParse.Replace("{NAME}", Harmless(PlayerManager.DisplayName));
        if (GetDefIDFromText(textToParse, type) is not { } id)
            return textToParse;
        if (type == RarityName)
            colorHex = id >= 0 && id < Colors.HEX_Rarity.Count ? $"[{Colors.HEX_Rarity[id]}]" : "";
        return colorHex == "" || NameOf(type, id) is not { } name ? textToParse : textToParse.Replace($"{{{type}_{id}}}", colorHex + name + "[-]");
    }

    /// <summary>The id in the first mark of that type; null when there is none.</summary>
    public static int? GetDefIDFromText(string textToParse, string type)
    {
        var at = textToParse.IndexOf("{" + type, StringComparison.Ordinal);
        var from = at < 0 ? -1 : textToParse.IndexOf('_', at);
        var to = from < 0 ? -1 : textToParse.IndexOf('}', from);
        return to > 0 && int.TryParse(textToParse[(from + 1)..to], NumberStyles.Integer, CultureInfo.InvariantCulture, out var id) ? id : null;
    }

    /// <summary>Replaces brackets in the player's name, so that a name such as "[00]" or "{GEAR_1}" isn't read as markup.</summary>
    static string Harmless(string name) => name.Replace('[', '(').Replace(']', ')').Replace('{', '(').Replace('}', ')');

    static string? NameOf(string type, int id) =>
        type switch
        {
            "KEYITEM" => DefManager.GetKeyItemDef(id)?.Name,
            "AREA" => Game.Def.AdventureMap.GetMapArea(id)?.Name,
            "MONSTER" => Game.Def.MonsterDefs.monsterDefDic.GetValueOrDefault(id)?.Name,
            "TOOL" => DefManager.GetToolDef(id)?.LocalizedName,
            "SKILL" => DefManager.GetSkillDef(id)?.LocalizedName,
            "ITEM" => DefManager.GetItemDef(id)?.LocalizedName,
            "CHAR" => Game.Def.charDefs.GetChar((Character)id)?.Name,
            "ABILITY" => DefManager.GetAbilityDef(id)?.LocalizedName,
            "TOOLMOD" => DefManager.GetToolModDef<ToolModDef>(id)?.Name,
            "CLASS" => DefManager.GetCharacterDefForClass((CharacterClass)id)?.Name,
            "MINIGAME" when DefManager.GetMiniGameDef(id) is not null => Game.TEXT($"minigame_name_{id}"),
            "GEAR" => DefManager.GetGearDef(id)?.Name,
            RarityName => Game.TEXT($"ui_common_rarity_{id}"),
            _ => null,
        };
}
