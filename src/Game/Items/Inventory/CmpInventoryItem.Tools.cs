/*
 * Draws the card of a tool with its modification tiles, equips it and sends upgrade requests. An
 * upgrade goes from UpgradeTool through UpgradeItemRequest to the server, and the answer or error
 * comes back to FinishUpgrade. UpgradeRequest.inRequest is shared between cards and lets one
 * upgrade run at a time, while currentUpgradeRequest marks the card that sent it. Both are cleared
 * before the success callback, so that a redraw doesn't find the card still waiting.
 */
using static Emberway.ThingLooks;

namespace Emberway;

public sealed partial class CmpInventoryItem
{
    readonly List<CmpToolMod> _cmpToolMods = [];

    OrvLabel ToolCooldown_OrvLabel = null!;
    UIGrid ToolModGrid_UIGrid = null!;

    /// <summary>
    /// Null unless this card has an upgrade on its way; FinishUpgrade takes onSuccess from here.
    /// </summary>
    public UpgradeRequest? currentUpgradeRequest;

    void RefreshTool(ToolInst tool)
    {
        var mod = DefManager.GetToolModDef<ToolModDef>(tool.equippedModDefId);
        // An equipped modification gives the card its name, in place of the one Refresh wrote.
        ItemName_OrvLabel.label.Text = mod?.Name ?? tool.GetItemName();
        if (mod is not null)
            Compare(ToolCooldown_OrvLabel, BattleTool.GetModifiedCooldownTime(Game.player, tool.ToolDef!, mod), mod.cooldown);
        var held = tool.IsEquipped(Current);
        tool.ToolDef!.upgradeData.GetCurrencyAndCost(tool.level, out var currency, out var cost);
        Offer(EquipButton_OrvButton, !held, EquipTool);
        OfferUpgrade(held && tool.CanUpgrade(), currency, cost, UpgradeTool);
        Bg_OrvButton.clickCallback = ToolDetails;
        foreach (var id in tool.ToolDef.modificationDefIds)
        {
            // Unknown ids are skipped without leaving a gap: if the second of three is unknown,
            // the tiles get indexes 0 and 1.
            if (DefManager.GetToolModDef<ToolModDef>(id) is not { } def)
                continue;
            var tile = CmpToolMod.Spawn(ToolModGrid_UIGrid.Transform);
            tile.SetContent(tool, def, _cmpToolMods.Count);
            tile.EnableScrolling(Bg_UIDragScrollView.Enabled);
            _cmpToolMods.Add(tile);
        }
        ToolModGrid_UIGrid.Reposition();
        // inRequest alone may belong to another card, so this one's own request is checked too.
        if (UpgradeRequest.inRequest && currentUpgradeRequest is not null)
            Wait();
    }

    public void ToolDetails()
    {
        if (toolInst is null)
            return;
        ClearNewFlag();
        UI.ShowToolDetailsPopup(toolInst, this);
    }

    public void EquipTool()
    {
        if (toolInst is null)
            return;
        ClearNewFlag();
        if (!toolInst.CanEquip(Current, out _))
            return;
        toolInst.Equip(Current, EquipSlotType.Tool, 0);
        PlayEquipSound(toolInst);
        Changed(false);
    }

    public void UpgradeTool()
    {
        if (toolInst is not { ToolDef: { } def } tool)
            return;
        ClearNewFlag();
        UpgradeItemRequest(def.upgradeData, tool.level, UpgradeType.Tool, def.id, () => ToolUpgraded(tool), UpgradeTool, OfferGems);
    }

    /// <summary>Only one upgrade can be in progress. A player without enough money gets a message; the payment checks everything again.</summary>
    public void UpgradeItemRequest(
        UpgradeDef upgradeDef,
        int currentLevel,
        UpgradeType type,
        int defId,
        Action? onSuccess,
        Action? retryPurchaseCallback,
        Action? notEnoughGemsCallback
    )
    {
        if (UpgradeRequest.inRequest)
            return;
        upgradeDef.GetCurrencyAndCost(currentLevel, out var currency, out var cost);
        if (currency == CurrencyType.Gem && PlayerManager.Gems < cost)
        {
            notEnoughGemsCallback?.Invoke();
            return;
        }
        if (currency == CurrencyType.Gold && PlayerManager.Gold < cost)
        {
            UI.ShowNotEnoughGoldPopup($"Upgrade{type}", cost, retryPurchaseCallback, notEnoughGemsCallback);
            return;
        }
        UpgradeRequest.inRequest = true;
        Wait();
        // Wait hides buttons but leaves the card itself clickable, so its callback is removed
        // here.
        Bg_OrvButton.clickCallback = null;
        currentUpgradeRequest = new UpgradeRequest
        {
            function = "PlayerService.UpgradeRequest",
            upgradeType = type,
            defId = defId,
            onSuccess = onSuccess,
        };
        ServerManager.SendRequest(currentUpgradeRequest, OnUpgradeItemResponse, _ => FinishUpgrade(false));
    }

    /// <summary>
    /// Counts as success only if the reply can be read and reports success.
    /// </summary>
    public void OnUpgradeItemResponse(string json) => FinishUpgrade(ServerManager.GetResponseOfType(json, out UpgradeResponse reply) && reply.success);

    void FinishUpgrade(bool success)
    {
        UpgradeRequest.inRequest = false;
        var request = currentUpgradeRequest;
        currentUpgradeRequest = null;
        // On success the redraw is left to the callback; on failure Refresh brings the buttons
        // back.
        if (success)
            request?.onSuccess?.Invoke();
        else
            Refresh();
    }

    void ToolUpgraded(ToolInst tool)
    {
        // With a top level of 10, reaching 10 gets the maxed text and a line of fireworks, while 9
        // shows its level.
        if (tool.level >= DefManager.toolDataFile.maxToolLevel)
        {
            Audio.PlaySound(SoundFXType.UiAbilityMaxed);
            Slam(Game.TEXT("ui_common_maxed"));
            ShootLine(true);
        }
        else
        {
            PlayLevelSound(tool.level);
            Slam(LevelText(tool.level));
        }
        // Set before Changed, as Refresh uses up the flag.
        flashOnRefresh = true;
        ShowStarBurst();
        Changed(false);
    }
}
