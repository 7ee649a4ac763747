/*
 * Hands the content of a droplet to the hero. HandlePlayerGotDroplet first does what depends on
 * the droplet's type, then GiveRest adds the sound, the loot record and the status effect, and
 * Restore refills one attribute or leaves gold, gems and super to Pay. Tutorial gear and fish
 * return early, so they skip these shared steps and the save. Key items, tools and fish also start
 * the scene in which the hero holds the find up, and their popups wait for its end.
 */
namespace Emberway;

/// <summary>The content of a droplet.</summary>
public sealed partial class LootDroplet
{
    /// <summary>In a crowd the words are small, and stand in front of the monsters' bars.</summary>
    static void TellBuff(Vector2 place, string token)
    {
        if (ActorFactory.IsCrowded)
            FXManager.SpawnCrowdLabel(new Vector3(place, 0), Game.TEXT(token));
        else
            Game.CreateCrowdLabel(new Vector3(place, 0), Game.TEXT(token), UIInGameLabelType.Block);
    }

    /// <summary>Gives the content once only, whether the droplet is collected by its flight, a boomerang or the hero's revive.</summary>
    public void HandlePlayerGotDroplet(Player player)
    {
        if (granted)
            return;
        // Set before anything is given, so that a second route to the same droplet finds it taken.
        // FlyToPlayer checks it too, and Init clears it for the next use.
        granted = true;
        switch (Type)
        {
            case LootItemTypes.TutorialGearDroplet:
                Audio.PlaySound(SoundFXType.BattleItemCollected);
                return;
            // The cases with a when clause need content of the matching class. With other content
            // no case applies, and the droplet goes straight on to GiveRest.
            case LootItemTypes.fishDroplet when lootDrop is FishInstance fish:
                Game.StartRunCR(ShowFishCR(fish));
                return;
            case LootItemTypes.eliteBuff_Damage:
                TellBuff(player.HeadPos + new Vector2(-0.15f, 0.2f), "ui_common_elite_atk");
                break;
            case LootItemTypes.eliteBuff_Defence:
                TellBuff(player.HeadPos + new Vector2(0.15f, 0.06f), "ui_common_elite_def");
                break;
            case LootItemTypes.heal_potion:
                PlayerManager.AddHealthPotion(1);
                break;
            case LootItemTypes.gearDroplet when lootDrop is GearInstance gear:
                // A piece that was equipped has been added by TryToAutoEquipGear, so adding it
                // here as well would store it twice. Gear that is not savedToInventory is neither
                // equipped nor stored.
                if (!TryToAutoEquipGear(gear) && gear.savedToInventory)
                    PlayerManager.AddGearInstance(gear);
                break;
            case LootItemTypes.keyItemDroplet when lootDrop is KeyItemInst keyItem:
                TakeKeyItem(keyItem);
                break;
            case LootItemTypes.toolDroplet when lootDrop is ToolInst tool:
                TakeTool(player, tool);
                break;
            case LootItemTypes.itemDroplet when lootDrop is ItemInst item:
                TakeItem(item);
                break;
        }
        // Comes after the switch and before the save, so that the save is asked for once both
        // parts have been given.
        GiveRest(player);
        PlayerManager.SaveSoon();
    }

    SoundFXType CollectSound =>
        Type switch
        {
            LootItemTypes.goldDroplet => SoundFXType.BattleCoinCollect,
            LootItemTypes.eliteBuff_Damage or LootItemTypes.eliteBuff_Defence => SoundFXType.BattleSuperActivated,
            LootItemTypes.chestDroplet => SoundFXType.BattleChestCollect,
            LootItemTypes.gearDroplet or LootItemTypes.keyItemDroplet or LootItemTypes.toolDroplet or LootItemTypes.itemDroplet =>
                SoundFXType.BattleItemCollected,
            _ => SoundFXType.BattleDropletCollected,
        };

    void GiveRest(Player player)
    {
        Audio.PlaySound(CollectSound);
        SetDeathPalette();
        // Key items are not recorded or cheered here; TakeKeyItem gives them their own scene.
        // Droplets without content, such as gold, skip this as well.
        if (lootDrop is not (null or KeyItemInst))
        {
            Game.AddLootDrop(lootDrop);
            player.PlayCheerAnimation();
        }
        // For a dead hero the loot above still counts, but status effects, healing, gold and gems
        // are left out.
        if (!player.IsAlive())
            return;
        var def = currentDropletDef;
        if (def.statusToAdd != StatusEffectType.None)
            player.AddStatusEffect(new StatusEffect(def.statusToAdd, player, def.statusLevel));
        Restore(player, def);
    }

    void Restore(Player player, DropletDef def)
    {
        // One droplet serves one attribute. None is the branch for payments, and an attribute
        // without a case, or XPRate with an amount of zero, gives nothing.
        switch (def.attribToHeal)
        {
            case Attrib.None:
                Pay(player, def);
                break;
            case Attrib.XPRate when def.attribHealAmount > 0:
                PlayerManager.AddXp(def.attribHealAmount, true);
                break;
            case Attrib.CurrentAP:
                player.ModifyAP(
                    GetDropletAmount(player, Attrib.APDropletValueIncrease),
                    Type == LootItemTypes.lgDropletAP,
                    showNegativeDmgNumber: false,
                    showNumber: true
                );
                break;
            case Attrib.CurrentHealth:
                player.HealHP(GetDropletAmount(player, Attrib.HPDropletValueIncrease), Type == LootItemTypes.lgDropletHP);
                break;
        }
    }

    void Pay(Player player, DropletDef def)
    {
        if (Type is LootItemTypes.smDropletSuper or LootItemTypes.lgDropletSuper)
            player.ModSuper(def.attribHealAmount);
        // Gold is the override if one was set and the definition has a goldValue above zero. With
        // a goldValue of 5 and an override of 20, the hero gets 20.
        if (Gold > 0)
        {
            // The gold of a first victory is in the purse already, and takes no room from what the boss has dropped.
            PlayerManager.ModifyGold(Gold, allowGoldOverCap: Game.currentStats?.areaStats?.results?.newlyCompleted is not null);
            OrvMetrics.tapsAndSinks.goldTapRun.Add(Gold);
        }
        if (def.gemValue >= 1)
            PlayerManager.ModifyGems(def.gemValue);
        // One routine is enough even when a droplet pays both gold and gems. It moves the droplet
        // along with the hero until the state is Dead.
        if (Gold > 0 || def.gemValue >= 1)
            Routines.Start(StickWithPlayer(), Object);
    }

    /// <summary>
    /// The attribute is a percentage on top of the base amount: a base of 20 gives 20 at 0 and 40
    /// at 100.
    /// </summary>
    public float GetDropletAmount(Player player, Attrib amountIncreaseAttribute) =>
        currentDropletDef.attribHealAmount * (1 + player.GetAttributeValue(amountIncreaseAttribute) / 100);

    void TakeKeyItem(KeyItemInst keyItem)
    {
        // Read now because the announcement runs only after the scene, while Init resets forceShow
        // when the droplet is used again.
        var anywhere = forceShow;
        PlayerManager.keyItems.AddKeyItemToPlayer(keyItem);
        Game.StartRunCR(ShowItemRetrievedCR(() => PopupNewThing.Announce(keyItem, anywhere)));
    }

    void TakeTool(Player player, ToolInst tool)
    {
        MetricManager.Submit(MetricType.NOT_USED_12, "ToolId", tool.toolDefId);
        // A negative result leaves the battle tool and the buttons alone, but the tool is still
        // announced below.
        if (PlayerManager.AddToolInstance(tool, true) >= 0)
        {
            player.CreateBattleTool();
            ScreenHUD.instance.OrNone()?.InitToolButton();
            ScreenHUD.instance.OrNone()?.ShowNewButtons();
        }
        Game.StartRunCR(ShowItemRetrievedCR(() => PopupNewThing.Announce(tool)));
    }

    public static void TakeItem(ItemInst item)
    {
        // The inventory gets a clone, so later changes to its count do not reach the droplet's own
        // instance. A negative result refreshes the button of this item; any other shows the new
        // buttons.
        if (PlayerManager.AddItems(item.CloneIt(), setNewFlag: true, tryToEquip: true, refreshEquipCount: true) < 0)
            ScreenHUD.instance.OrNone()?.UpdateItemButton(item);
        else
            ScreenHUD.instance.OrNone()?.ShowNewButtons();
    }
}
