using System.Numerics;

namespace Emberway.Pilot;

/// <summary>
/// Handles decisions on the road: at an outpost the player looks behind every new door that the hero can manage, greets everybody and goes on; at a
/// fork the player takes any way.
/// </summary>
public sealed class Wayfarer(Session session)
{
    /// <summary>Seconds before a decision, so that the screen can settle.</summary>
    const float Look = 1;

    /// <summary>The people to whom the hero has already talked at this outpost.</summary>
    readonly HashSet<TappableThing> known = [];
    MapSection? rest;

    /// <summary>Returns true when the road waits for the player, before and after the tap.</summary>
    public bool Answers()
    {
        if (Game.state != GameState.Playing || !Game.player.OnSpecialNode)
            return false;
        if (Eyes.Button("OutpostContinue", "OutpostSkipSave") is { } onwards)
        {
            session.Wait(Look);
            if ((NewDoor() ?? Stranger()) is { } door)
                session.Hand.Tap(door);
            else
                session.Hand.Tap(onwards);
            session.Wait(Look);
            return true;
        }
        // On such a sign, the right way leads to a stall of the fair.
        var leftOnly = Game.player.onSection!.currentNode!.nodeType == MapNodeType_NOT_USED.GameModeChoice;
        if (Eyes.Button(leftOnly || session.Luck.Next(2) == 0 ? "SignLeft" : "SignRight") is not { } sign)
            return false;
        session.Wait(Look);
        session.Hand.Tap(sign);
        return true;
    }

    /// <summary>Taps a bonus chest that waits at the edge of the screen.</summary>
    public bool TakesChest()
    {
        if (PlayerManager.GetAllMysteryChests().Count == 0 || Eyes.All<CmpCollectable>().Find(shown => shown.collectable is MysteryChestInst) is not { } chest)
            return false;
        session.Hand.Tap(chest.gameObject.Find("Icon")!);
        session.Wait(Look);
        return true;
    }

    /// <summary>The next person or stall that the hero hasn't visited yet.</summary>
    Vector2? Stranger()
    {
        if (rest != Game.player.onSection)
            known.Clear();
        rest = Game.player.onSection;
        foreach (var person in (IEnumerable<TappableThing>)[.. Game.currentMerchants, .. Game.currentClickables])
        {
            var place = Eyes.PlaceInWorld(new Vector3(person.Position + new Vector2(0, 0.5f), 0));
            if (!Eyes.IsCovered(place) && known.Add(person))
                return place;
        }
        return null;
    }

    static Vector2? NewDoor()
    {
        foreach (var warp in Game.currentClickWarps)
        {
            var place = Eyes.PlaceInWorld(new Vector3(warp.Position + new Vector2(0, 0.5f), 0));
            if (IsWorthATry(warp.curDef!) && !Eyes.IsCovered(place))
                return place;
        }
        return null;
    }

    static bool IsWorthATry(ClickWarpDef door) =>
        door.warpType switch
        {
            ClickWarpType.Dungeon => !PlayerManager.dungeonData.HasDiscoveredDungeon(door.defId)
                && DefManager.GetDungeonDef((DungeonId)door.defId)?.requiredPlayerLevel <= PlayerManager.PlayerLevel,
            ClickWarpType.Minigame => !PlayerManager.minigameData.HasDiscoveredMinigame(door.defId),
            ClickWarpType.Fishing => FishingManager.anglerData.nookInstances.TrueForAll(nook => nook.id != door.defId),
            _ => false,
        };
}
