namespace Emberway;

public sealed partial class Player
{
    /// <summary>Plays the cheering clip until the results are shown.</summary>
    public IEnumerator DungeonVictoryCR()
    {
        while (!ScreenDungeonComplete.wipedIn)
        {
            if (PlayAnimation("item_cheer_start") is { } start)
                yield return Wait.Seconds(start.TotalTime);
            if (PlayAnimation("item_cheer_end") is { } end)
                yield return Wait.Seconds(end.TotalTime);
            yield return null;
        }
    }
}
