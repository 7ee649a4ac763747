namespace Emberway;

/// <summary>What the hero may keep when he falls or turns back, and what is at stake.</summary>
public sealed partial class Game
{
    /// <summary>Lie around the fallen hero while the player is asked: they show what he would lose.</summary>
    public static List<LootDroplet> lootDroplets = [];

    public static bool IsAutoSecuredRarity(Rarity rarity) => rarity is Rarity.Basic or Rarity.Magical;

    /// <summary>Only good chests are ever at stake. Some of them are saved anyway. Gives the number of droplets that show the others.</summary>
    public static int SpawnLootDroplets()
    {
        if (currentStats is not { } run)
            return lootDroplets.Count;
        lootDroplets = [];
        var lost = run.collectedLoot.FindAll(IsAtStake);
        run.numSecuredLoot += run.collectedLoot.Count(drop => drop is GearInstance or ChestInst) - lost.Count;
        if (lost.Count == 0)
            return 0;
        for (; run.numSecuredLoot < Def.guarenteedLootToSave && lost.Count > 0; run.numSecuredLoot++)
            lost.RemoveAt(Rng.Range(0, lost.Count));
        lost.RemoveAll(_ => Utils.Random.PassesRandomRoll(Def.chanceToSecureLoot));
        run.collectedLoot.RemoveAll(lost.Contains);
        run.unsecuredLoot = lost;
        foreach (var chest in lost.Cast<ChestInst>())
            ShowLost(chest);
        ScreenHUD.instance.OrNone()?.RefreshLootCounter();
        return lootDroplets.Count;
    }

    static bool IsAtStake(ILootDrop drop) => drop is ChestInst { fromLevelUp: false } chest && !IsAutoSecuredRarity(chest.GetRarity());

    static void ShowLost(ChestInst chest)
    {
        if (player.Exists() && CreateChestDroplet(new Vector3(player.CenterPos, 0), chest, -1) is { } onTheRoad)
        {
            Rest(onTheRoad);
            lootDroplets.Add(onTheRoad);
        }
        if (ScreenHUD.instance is not { } hud || MakeDroplet(default, LootItemTypes.chestDroplet, -1) is not { } inTheRow)
            return;
        inTheRow.InitChestDroplet(chest);
        Rest(inTheRow);
        hud.unclaimedLootDropInlets.Add(inTheRow);
    }

    static void Rest(LootDroplet droplet) => droplet.canBeClicked = droplet.fliesToPlayer = droplet.playDeathAnim = false;

    /// <summary>The hero has got up: what was at stake is his again, and flies back to him.</summary>
    public static void ReturnLootDroplets()
    {
        if (currentStats is { } run)
        {
            run.collectedLoot.AddRange(run.unsecuredLoot);
            run.unsecuredLoot = [];
        }
        foreach (var droplet in lootDroplets)
        {
            droplet.lootDrop = null;
            droplet.canBeClicked = droplet.fliesToPlayer = true;
            droplet.FlyToPlayer();
        }
        lootDroplets = [];
        ScreenHUD.instance.OrNone()?.RefreshLootCounter();
    }

    /// <summary>What he has found so far is in the bags from now on, whatever becomes of him; what finds no room there stays with him. Gives how much it was.</summary>
    public static int SecureCollectedLoot()
    {
        if (currentStats is not { } run)
            return 0;
        var found = run.collectedLoot;
        run.collectedLoot = PlayerManager.ClaimLoot(found);
        var secured = found.Count - run.collectedLoot.Count;
        run.numSecuredLoot += secured;
        PlayerManager.SavePlayerData(false);
        ScreenHUD.instance.OrNone()?.RefreshLootCounter();
        return secured;
    }

    /// <summary>The run is over. Whoever hands its loot to the player takes a copy of the list first.</summary>
    public static void AddAndClearSecuredGearAndChests(out long[] securedGearIds, out long[] securedChestIds)
    {
        (securedGearIds, securedChestIds) = ([], []);
        if (currentStats is not { } run)
            return;
        securedGearIds = [.. run.collectedLoot.OfType<GearInstance>().Select(gear => gear.id)];
        securedChestIds = [.. run.collectedLoot.OfType<ChestInst>().Select(chest => chest.id)];
        run.collectedLoot.Clear();
        run.unsecuredLoot = [];
        ScreenHUD.instance.OrNone()?.RefreshLootCounter();
    }
}
