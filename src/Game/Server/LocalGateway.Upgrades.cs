/*
 * Charges the player for tool levels, ability upgrades and single extra battle items. Upgrade
 * picks a helper by type and builds its answer afterwards, so the balances already include the
 * payment, and a refusal reports them unchanged. Tools and items are saved here, while payment and
 * saving for abilities are left to PlayerManager.UpgradeAbility.
 */
namespace Emberway;

/// <summary>Upgrading tools and abilities, and extending what the player can hold.</summary>
public sealed partial class LocalGateway
{
    static UpgradeResponse Upgrade(UpgradeRequest request)
    {
        var success = request.upgradeType switch
        {
            UpgradeType.Tool => UpgradeTool(request.defId),
            UpgradeType.Ability => UpgradeAbility(request.defId),
            _ => false,
        };
        return new()
        {
            upgradeType = request.upgradeType,
            defId = request.defId,
            success = success,
            goldBalance = PlayerManager.Gold,
            gemBalance = PlayerManager.Gems,
        };
    }

    static bool UpgradeTool(int defId)
    {
        if (PlayerManager.GetToolInst(defId) is not { ToolDef: { } def } tool || !tool.CanUpgrade())
            return false;
        // The price belongs to the current level, so it must be read before the level is raised
        // below.
        def.upgradeData.GetCurrencyAndCost(tool.level, out var currency, out var cost);
        if (!PlayerManager.TryPay(currency, cost))
            return false;
        tool.level++;
        PlayerManager.playerAchievements.ModProgress(Achieve.NowYoureLearning, 1);
        PlayerManager.SavePlayerData(toCloud: false);
        return true;
    }

    /// <summary>
    /// Without a current class or a matching ability the first half is false, and no upgrade is
    /// attempted.
    /// </summary>
    static bool UpgradeAbility(int defId) => PlayerManager.CurrentClassInst?.GetAbilityInstance(defId) is { } ability && PlayerManager.UpgradeAbility(ability);

    static BuyMoreItemResponse Buy(BuyMoreItemRequest request)
    {
        var item = PlayerManager.GetItemInstance(request.itemDefId);
        // The player must already have an entry for the item, because null fails the pattern. With
        // a maximum of 10, holding 9 allows one more and holding 10 is refused before payment.
        var success = item is { Def: { type: ItemType.Battle } def } && item.count < def.maxQuantity && PlayerManager.TryPay(def.currencyType, def.cost);
        if (success)
        {
            PlayerManager.AddItems(new ItemInst { itemDefId = request.itemDefId, count = 1 }, setNewFlag: false, tryToEquip: false, refreshEquipCount: true);
            PlayerManager.SavePlayerData(toCloud: false);
        }
        return new()
        {
            success = success,
            newGoldBalance = PlayerManager.Gold,
            newGemBalance = PlayerManager.Gems,
            itemInst = item,
        };
    }
}
