namespace Emberway;

public partial class MinigameDataFile
{
    Dictionary<int, MinigameDef>? minigamesById;

    public MinigameDef? GetDefById(int defId)
    {
        minigamesById ??= minigames.FirstBy(minigame => minigame.id);
        if (minigamesById.TryGetValue(defId, out var minigame))
            return minigame;
        Log.Error($"Tried to retrieve MinigameDef Id:{defId} which did not exist");
        return null;
    }
}
