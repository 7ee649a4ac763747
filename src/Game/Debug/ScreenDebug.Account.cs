/*
 * Wires the buttons that change the account as a whole. Key items, perks, fishing gear and the
 * town go through Ask, which sends a request and shows the given message on success. Support gifts
 * are made up here and handed to the same call that processes such gifts. Resetting the save is
 * done locally instead: AskToReset ends the run and asks, and ResetSave swaps the data once the
 * player agrees.
 */
namespace Emberway;

/// <summary>Buttons for the whole save and for unique rewards.</summary>
public sealed partial class ScreenDebug
{
    /// <summary>
    /// The amount for gift types that have no case of their own in Example.
    /// </summary>
    const int GiftSize = 50;

    void SetUpAccount()
    {
        OnClick("ResetSaveButton", AskToReset);
        OnClick("AllKeyItemsButton", DEBUG_AllKeyItems);
        OnClick("AllPlayerPerksButton", DEBUG_AllPlayerPerks);
        OnClick("AnglerButton", DEBUG_Angler);
        OnClick("UnlockVellTownBtn", DEBUG_UnlockTownRequest);
        // Each type is bound to a button named after it, such as "Gift_Gear". The example is built
        // at the click, so it fits the level and gear that the player has then.
        foreach (var gift in Enum.GetValues<eSupportGiftType>().Where(gift => gift != eSupportGiftType.None))
            OnClick("Gift_" + gift, () => LeaveFor(() => V3ServerCalls.ProcessSupportGifts([Example(gift)])));
    }

    /// <summary>An example of a gift from support. For gear it is a piece that the player doesn't own, if there is one.</summary>
    static SupportGiftData Example(eSupportGiftType gift) =>
        new()
        {
            giftType = gift,
            defId = gift switch
            {
                eSupportGiftType.Relic => AI_DefManager.relicsData.relics[0].id,
                eSupportGiftType.Gear => DefManager.GetAllGearDefs().Find(def => PlayerManager.GetGearById(def.id) is null)?.id ?? -1,
                eSupportGiftType.Abilities => DefManager.GetAllAbilityDefs()[0].id,
                _ => 0,
            },
            amount = gift switch
            {
                eSupportGiftType.SetLevel => PlayerManager.CurrentClassInst!.level + 1,
                eSupportGiftType.Relic or eSupportGiftType.Abilities => 1,
                _ => GiftSize,
            },
        };

    static DEBUG_BasicRequest Basic(string function) => new() { function = "DebugService." + function };

    static void DEBUG_AllKeyItems() => Ask(Basic("GiveAllKeyItems"), "There Ya Go,", "All key items are yours.");

    static void DEBUG_AllPlayerPerks() => Ask(Basic("GiveAllPlayerPerks"), "Perks", "All perks are yours.");

    static void DEBUG_Angler() => Ask(Basic("BecomeAnAngler"), "Ye Be An Angler!", "All rods and lures are yours.");

    /// <summary>Begins as a new player at once, without asking.</summary>
    public static void ResetChar() => Ask(new DEBUG_ResetAccountRequest { function = "DebugService.ResetAccount" }, "Restart", "Please restart the app");

    /// <summary>
    /// Residents are moved into town in the local state first, because the request carries that
    /// state as JSON. Serialized earlier, it would miss the change.
    /// </summary>
    static void DEBUG_UnlockTownRequest()
    {
        var town = PlayerManager.npcStateData;
        foreach (var resident in Enum.GetValues<Character>().Where(town.IsResident))
            town.UpdateNPCState(resident, NPCStateType.InTown);
        Ask(
            new DEBUG_UnlockVellTownRequest { function = "DebugService.UnlockVellTown", json = town.PrepareAndReturnSerializedJSONString() },
            "Everyone Is Saved!",
            "Now as long as the defs have been setup properly you can visit any place in town!"
        );
    }

    static void AskToReset()
    {
        // The run ends before the question is put, so declining keeps the save but doesn't bring
        // the run back.
        if (InRun)
            Game.EndGame(BattleSessionEndType.Unknown, forced: false, UISubType.None, instant: true);
        Hide();
        UI.ShowConfirmation(
            new ConfirmRequest
            {
                title = "Reset Save",
                body = "Begin as a new player? The old save stays beside the new one.",
                confirmCallBack = () => Game.RunNextFrame(ResetSave),
            }
        );
    }

    /// <summary>
    /// Runs one frame after the confirmation. The default data must be in place before the views
    /// are refreshed, and the story popup opens last, over views that already show the new player.
    /// </summary>
    static void ResetSave()
    {
        Game.ApplyCloudData(Game.CreateDefaultSaveData());
        Game.RefreshViews();
        UI.ShowPopup(UISubType.PopupStory);
    }
}
