namespace Emberway;

public sealed partial class Player
{
    /// <summary>Plays the cheering clip until the results are shown.</summary>
    public IEnumerator DungeonVictoryCR()
    {
        while (!ScreenDungeonComplete.wipedIn)
        {
            // Its last frame is long: it holds up what was found.
            if (PlayAnimation("item_cheer_start") is { } start)
                yield return Wait.Seconds(start.TotalTime - start.frames[^1].time);
            if (PlayAnimation("item_cheer_end") is { } end)
                yield return Wait.Seconds(end.TotalTime);
            yield return null;
        }
    }
}
