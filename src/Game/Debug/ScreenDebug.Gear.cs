/*
 * Gives gear and items by typed numbers, and takes gear away. GiveItem and GiveGear check their
 * fields with Read, send one request at a time, and clear the fields and refresh the hub when the
 * reply reports success. DeleteAllGear works on the local profile without a request. Ask is the
 * shared way to send a simple request and show a message, and the account buttons use it too.
 */
namespace Emberway;

/// <summary>Gear and items by their numbers.</summary>
public sealed partial class ScreenDebug
{
    /// <summary>
    /// True from sending a request until its reply or failure, so repeated taps don't give the gear
    /// twice. Both callbacks must clear it, or the button would stay dead. _givingItem does the
    /// same for items.
    /// </summary>
    bool _givingGear;
    bool _givingItem;

    void SetUpGear()
    {
        OnClick("GiveItem", GiveItem);
        OnClick("GiveGear", GiveGear);
        OnClick("GiveAllGear", () =>
            Ask(new DEBUG_GiveAllGearRequest { function = "DebugService.GiveAllGear" }, "All Gear", "Every piece that you lacked lies in your bags.")
        );
        OnClick("DeleteAllGear", DeleteAllGear);
    }

    /// <summary>
    /// Reads the input named after the field, so "Level" means "LevelInput". Empty text, other
    /// characters, numbers too large for an int and negative ones give false; 0 is accepted.
    /// </summary>
    bool Read(string field, out int number) => int.TryParse(Part<UIInput>(field + "Input").Value, out number) && number >= 0;

    void Clear(params string[] fields)
    {
        foreach (var field in fields)
            Part<UIInput>(field + "Input").Value = "";
    }

    void GiveItem()
    {
        // Tested from left to right: the id must parse before it can be looked up. A count of 0
        // passes.
        if (_givingItem || !Read("ItemDefId", out var id) || DefManager.GetItemDef(id) is null || !Read("ItemCount", out var count))
            return;
        _givingItem = true;
        ServerManager.SendRequest(
            new DEBUG_GiveItemRequest
            {
                function = "DebugService.GiveItem",
                itemDefId = id,
                count = count,
            },
            json =>
            {
                // Released before the reply is judged, so the button works again after a refusal
                // too. The fields then keep their text for another try.
                _givingItem = false;
                if (!ServerManager.GetResponseOfType(json, out DEBUG_GiveItemResponse reply) || !reply.success)
                    return;
                Clear("ItemDefId", "ItemCount");
                RefreshHub();
            },
            _ => _givingItem = false
        );
    }

    void GiveGear()
    {
        TipManager.Reset();
        // The rarity is typed as the number of its enum value, up to that of Legendary, and the
        // level may run from 0 to MaxLevel.
        if (
            _givingGear
            || !Read("GearDefId", out var id)
            || DefManager.GetGearDef(id) is null
            || !Read("Rarity", out var rarity)
            || rarity > (int)Rarity.Legendary
            || !Read("Level", out var level)
            || level > DefManager.MaxLevel
        )
            return;
        _givingGear = true;
        ServerManager.SendRequest(
            new DEBUG_GiveGearRequest
            {
                function = "DebugService.GiveGear",
                gearDefId = id,
                level = level,
                rarity = rarity,
            },
            json =>
            {
                _givingGear = false;
                if (!ServerManager.GetResponseOfType(json, out DEBUG_GiveGearResponse reply) || !reply.success)
                    return;
                Clear("GearDefId", "Rarity", "Level");
                RefreshHub();
            },
            _ => _givingGear = false
        );
    }

    /// <summary>Every class keeps the gear of a new player.</summary>
    static void DeleteAllGear()
    {
        // Starting pieces that the player still owns are left as they are, with their level and
        // rarity.
        foreach (var gear in PlayerManager.GetAllGear().Where(gear => !PlayerManager.startingGear.Contains(gear.gearDefId)))
            PlayerManager.DeleteGearInstance(gear, null);
        foreach (var id in PlayerManager.startingGear)
        {
            // A missing starting piece is made anew in Basic rarity at its required level. This
            // comes before the lookup below, which counts on finding a piece.
            if (PlayerManager.GetGearById(id) is null && DefManager.GetGearDef(id) is { } def)
                PlayerManager.AddGearInstance(DefManager.GenerateGearInstance(def, Rarity.Basic, def.requiredLevel));
            var gear = PlayerManager.GetGearById(id)!;
            // The same piece is equipped by each class, in the first place of its slot type.
            foreach (var character in PlayerManager.AllClassInstances())
                gear.Equip(character, gear.GetEquipSlotType(), 0);
        }
        // Saved on the device only. The display data, the hero's look and the attributes are
        // derived from the gear, so they are renewed before the hub is drawn again.
        PlayerManager.SavePlayerData(toCloud: false);
        PlayerManager.RefreshDisplayData();
        PlayerManager.LookChanged(null);
        Hero?.RefreshAttributes();
        RefreshHub();
    }

    /// <summary>Sends a request, and shows a message when the gift has arrived.</summary>
    static void Ask(BaseServerRequest request, string title, string body) =>
        ServerManager.SendRequest(
            request,
            json =>
            {
                // Only a readable reply that reports success hides the screen and shows the
                // message. After any other reply the screen stays open.
                if (!ServerManager.GetResponseOfType(json, out DEBUG_BasicResponse reply) || !reply.success)
                    return;
                Hide();
                RefreshHub();
                UI.ShowConfirmation(new OkRequest { title = title, body = body });
            },
            _ => Log.Warning($"{request.function} was refused")
        );
}
