namespace Emberway;

/// <summary>Swapping neighbouring chests.</summary>
public sealed partial class ChooseChestMinigame
{
    IEnumerator ShuffleChestsCR()
    {
        for (var step = 0; step < _roundDef.numChestShuffles; step++)
        {
            foreach (var (first, second) in PickPairs(_roundDef.shufflePairs))
                SwapChests(first, second, _roundDef.shuffleTime);
            yield return PlaySeconds(_roundDef.shuffleDelay);
            yield return Wait.Until(PossibleChestSwaps);
        }
        yield return null;
    }

    /// <summary>Returns fewer pairs when there aren't enough chests left.</summary>
    List<(Chest First, Chest Second)> PickPairs(int count)
    {
        List<(Chest, Chest)> pairs = [];
        while (pairs.Count < count && _chests.FindAll(chest => GetSwappableNeighboursForChest(chest).Count > 0).RandElement() is { } first)
        {
            var second = GetSwappableNeighboursForChest(first).RandElement()!;
            first.isMoving = second.isMoving = true;
            pairs.Add((first, second));
        }
        return pairs;
    }

    public List<Chest> GetSwappableNeighboursForChest(Chest chest) =>
        chest.isMoving ? [] : _chests.FindAll(other => !other.isMoving && Math.Abs(other.row - chest.row) + Math.Abs(other.column - chest.column) == 1);

    public bool PossibleChestSwaps() => _chests.Exists(chest => GetSwappableNeighboursForChest(chest).Count > 0);

    public void SwapChests(Chest first, Chest second, float swapTime)
    {
        var (toSecond, toFirst) = (CreateChestMoveData(second), CreateChestMoveData(first));
        first.MoveTo(toSecond, swapTime);
        second.MoveTo(toFirst, swapTime);
        Audio.PlaySound(SoundFXType.MinigameChestSwap);
    }

    public static ChestMoveData CreateChestMoveData(Chest chest) => new(chest.row, chest.column, chest.WorldPosition);
}
