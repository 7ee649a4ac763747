namespace Emberway.Pilot;

/// <summary>Equips the best gear that is owned or affordable, and has the weapon forged with the remaining gold.</summary>
public sealed class GearBuyer(Session session)
{
    static readonly (GearType Type, string Button)[] places =
    [
        (GearType.Weapon, "WeaponButton"),
        (GearType.Armor, "ArmourButton"),
        (GearType.Helmet, "HelmetButton"),
        (GearType.Accessory, "AccessoryButton"),
    ];

    /// <summary>Gear that costs gold must be better by this factor.</summary>
    const float WorthBuying = 1.15f;

    readonly Walker walker = new(session);

    static CharacterClassInst Hero => PlayerManager.CurrentClassInst!;

    /// <summary>The value of a piece, calculated from the numbers that the shop shows. A longer weapon hits more monsters at once.</summary>
    public static float Worth(GearDef def) =>
        def.type switch
        {
            GearType.Weapon => Game.player.GetDPSWith(
                PlayerManager.GetGearById(def.id) ?? DefManager.GenerateGearInstance(def, Rarity.Basic, def.requiredLevel)
            ) * DefManager.GetGlobalGearValues().GetWeaponSubtypeStats(def.subtype)!.range,
            GearType.Accessory => def.requiredLevel,
            _ => 2 * def.def + def.mdef,
        };

    public void Equip()
    {
        foreach (var (type, button) in places)
        {
            if (Better(type) is not { } wanted)
                continue;
            walker.OpenPage(button);
            walker.Tap(Eyes.All<CmpGear>().First(cell => cell.def == wanted).gameObject);
            if (PlayerManager.GetGearById(wanted.id) is null)
                walker.Tap("BuyButton");
            // The hero doesn't put on a bought weapon with less damage, but a longer one may still be better.
            if (!IsWorn(wanted))
                walker.Tap("EquipButton");
            session.Expect($"Gear {wanted.id} on the hero", () => IsWorn(wanted));
        }
    }

    static bool IsWorn(GearDef def) => Hero.GetEquippedGear().Exists(gear => gear.GearDef == def);

    static GearDef? Better(GearType type)
    {
        var worn = Hero.GetEquippedGear().Find(gear => gear.GearDef.type == type) is { } piece ? Worth(piece.GearDef) : 0;
        return DefManager
            .GetGearDefsOfType(type)
            .Where(def =>
                PlayerManager.GetGearById(def.id) is { } own
                    ? Worth(def) > worn && !PlayerManager.IsGearCurrentlyEquipped(own)
                    : def.requiredLevel <= Hero.level && def.goldCost <= PlayerManager.Gold && Worth(def) > worn * WorthBuying
            )
            .MaxBy(Worth);
    }

    public void Forge()
    {
        while (Hero.GetWeapon() is { } weapon && weapon.CanUpgrade() && Steward.CanSpare(weapon.GetUpgradeGoldCost()))
        {
            var before = weapon.upgradeLevel;
            walker.OpenPage("CharacterButton");
            walker.Tap("WeaponTab");
            walker.Tap(Eyes.All<CmpInventoryItem>().First(card => card.gear == weapon), "UpgradeButton");
            session.Expect("A forged weapon", () => weapon.upgradeLevel > before);
        }
    }
}
