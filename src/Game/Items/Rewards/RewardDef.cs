namespace Emberway;

/// <summary>A reward from any source: its type, the id of its definition and the amount.</summary>
public class RewardDef
{
    public RewardType rewardType;
    public int defId;
    public int amount;
    public bool isExlusive;

    public RewardDef Clone() => (RewardDef)MemberwiseClone();

    public void Initialize() { }

    // The icon and the texts of a reward.

    /// <summary>Amounts below 2 aren't shown.</summary>
    string Prefix => amount < 2 ? "" : $"{amount:n0}x ";

    GearDef? Gear => DefManager.GetGearDef(defId);

    Relic? Relic => DefManager.GetRelicDef(defId);

    Ability_Def? Ability => DefManager.GetAbilityDef(defId);

    public string TypeName => Game.TEXT($"ui_reward_type_{(int)rewardType}");

    public string Name =>
        rewardType switch
        {
            RewardType.Gems or RewardType.Gold or RewardType.XP or RewardType.HealthPotion or RewardType.SkillPoints => Prefix
                + Game.TEXT($"ui_reward_name_{(int)rewardType}"),
            RewardType.GearDefId => Gear?.Name ?? "",
            RewardType.Relic => Relic?.Name ?? Prefix,
            RewardType.Ability => Ability?.LocalizedName ?? "",
            _ => "",
        };

    public string Desc =>
        rewardType switch
        {
            RewardType.Gems or RewardType.Gold or RewardType.XP or RewardType.HealthPotion or RewardType.SkillPoints => Game.TEXT(
                $"ui_reward_desc_{(int)rewardType}"
            ),
            RewardType.GearDefId => Gear?.Description ?? "",
            RewardType.Relic => Relic?.DescOf(Math.Max(1, amount)) ?? "",
            RewardType.Ability => Ability?.LocalizedDescription ?? "",
            _ => "",
        };

    public Rarity Rarity =>
        rewardType switch
        {
            RewardType.Gems => Rarity.Mythic,
            RewardType.Gold or RewardType.KeyItem or RewardType.RareGear or RewardType.Tool => Rarity.Rare,
            RewardType.Item => DefManager.GetItemDef(defId)?.rarity ?? Rarity.Basic,
            RewardType.RandomItem => Rarity.Magical,
            RewardType.Chest => DefManager.GetChestDef(defId)?.rarity ?? Rarity.Basic,
            _ => Rarity.Basic,
        };

    public string FrameSpriteName => Rarity.GetRarityFrameName();

    public SpriteSet? Atlas => rewardType is RewardType.KeyItem or RewardType.RareGear ? Game.Def.miscAtlas : SmallAtlas;

    public static SpriteSet? SmallAtlas => Game.Def.uiAtlas;

    public string IconName =>
        rewardType switch
        {
            RewardType.Gems => "IAP/iap_gembundle_2",
            RewardType.Gold => "IAP/iap_goldbundle_1",
            RewardType.KeyItem => DefManager.GetKeyItemDef(defId)?.Icon ?? "",
            RewardType.Item => DefManager.GetItemDef(defId)?.IconSpriteName ?? "",
            RewardType.XP => "iap_xp_0",
            RewardType.RareGear => "blacksmith_icon_2",
            RewardType.RandomItem => "icon_items_random",
            RewardType.GearDefId => Gear?.IconSpriteName ?? "",
            RewardType.Tool => DefManager.GetToolDef(defId)?.Icon ?? "",
            RewardType.Chest => DefManager.GetChestDef(defId)?.IconSpriteName ?? "",
            RewardType.Energy => "IAP/iap_energybundle_1",
            RewardType.Relic => $"Relics/relic_icon_{defId}",
            RewardType.HealthPotion => "IAP/iap_heal",
            RewardType.SkillPoints => "icon_skills_1",
            RewardType.Ability => $"Abilities/ability_icon_{defId}",
            RewardType.SpecialEventCurrency => SpecialEvent.Instance?.currency.GetLargeIconName() ?? "IAP/iap_goldbundle_1",
            _ => "",
        };

    public string SmallIconName =>
        rewardType switch
        {
            RewardType.Gems => CurrencyType.Gem.GetIconName(),
            RewardType.Gold => CurrencyType.Gold.GetIconName(),
            RewardType.XP => "General/icon_xp_s",
            RewardType.Energy => CurrencyType.Energy.GetIconName(),
            RewardType.Relic => "General/icon_relics_s",
            RewardType.SpecialEventCurrency => SpecialEvent.Instance?.currency.GetIconName() ?? "",
            _ => "",
        };

    public void SetIcon(UISprite sprite) => Show(sprite, Atlas, IconName);

    public void SetSmallIcon(UISprite sprite) => Show(sprite, SmallAtlas, SmallIconName);

    static void Show(UISprite sprite, SpriteSet? atlas, string name)
    {
        // Cleared first, since the old sprite may belong to another atlas.
        sprite.Sprite = "";
        sprite.Atlas = atlas;
        sprite.Sprite = name;
        sprite.MakePixelPerfect();
    }

    /// <summary>Amounts below 2 aren't shown.</summary>
    public void SetQuantity(UILabel label) => label.Text = amount <= 1 ? "" : (rewardType == RewardType.HealthPotion ? "x" : "") + amount.ToCommaString();

    /// <summary>A tap on a relic or an ability shows its description.</summary>
    public void SetInfoCallback(OrvButton button) =>
        button.clickCallback = rewardType is RewardType.Relic or RewardType.Ability ? () => ShowInfo(button.Transform.Position) : null;

    void ShowInfo(Vector3 place)
    {
        if (rewardType == RewardType.Relic ? Relic is not null : Ability is not null)
            UI.labelOverlay?.ShowInfoThing(Name, Desc, place.Vec2());
    }

    public void ShowDetailsPopup()
    {
        if (rewardType == RewardType.GearDefId)
            UI.ShowGearDefDetailsPopup(defId);
    }

    /// <summary>Creates the rewarded items, one entry each, for lists of loot.</summary>
    public List<ILootDrop> CreateNewLootDrops()
    {
        List<ILootDrop> drops = rewardType switch
        {
            RewardType.KeyItem => [new KeyItemInst { keyItemId = defId }],
            RewardType.Item => [.. Enumerable.Range(0, Math.Max(0, amount)).Select(_ => new ItemInst { itemDefId = defId, count = 1 })],
            RewardType.Tool when DefManager.GetToolDef(defId) is { } tool => [tool.MakeNew()],
            _ => [],
        };
        foreach (var drop in drops)
            drop.Initialize();
        return drops;
    }
}
