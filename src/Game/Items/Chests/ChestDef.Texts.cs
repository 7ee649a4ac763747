namespace Emberway;

public partial class ChestDef
{
    public string LocalizedName => Game.TEXT($"chest_name_{id}");

    public string FrameSpriteName => rarity.GetRarityFrameName();

    public string IconSpriteName => overrideIconName != "" ? overrideIconName : $"chest_icon_{id}";

    public static UIOrvAnimClip? GetChestOpenClip(ChestDef? def) => def?.id switch
    {
        0 => Game.Def.basicChestClip,
        1 => Game.Def.magicChestClip,
        2 => Game.Def.rareChestClip,
        3 => Game.Def.mythicChestClip,
        4 => Game.Def.legendaryChestClip,
        5 => Game.Def.freeChestClip,
        _ => Game.Def.genericChestClip,
    };
}
