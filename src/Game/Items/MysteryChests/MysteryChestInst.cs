using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>A bonus chest from a run, with its contents.</summary>
public sealed class MysteryChestInst : ICollectable
{
    public long id;
    public MysteryChestType chestType;
    public int guaranteedGold;

    /// <summary>The guaranteed gold that the player got when opening the chest this time.</summary>
    [JsonIgnore]
    public int paidGold;
    public RewardDef[] rewards = [];

    public void Initialize()
    {
        foreach (var reward in rewards)
            reward.Initialize();
    }

    public bool IsValid() => id > 0;

    public CollectableType GetCollectableType() => CollectableType.MysteryChest;

    public UIAnimationType GetBgAnimation() => UIAnimationType.ChestReady;

    public SpriteSet? GetIconAtlas() => Game.Def.uiAtlas;

    public string GetIconName() => chestType == MysteryChestType.SuperMystery ? "chest_icon_mystery_super" : "chest_icon_mystery";
}
