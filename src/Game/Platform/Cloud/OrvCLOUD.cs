namespace Emberway;

/// <summary>
/// The cloud copy of the save. Only one request runs at a time. Each write checks the existing copy first: a copy with more time played isn't
/// replaced until the player has declined it.
/// </summary>
public static class OrvCLOUD
{
    const string Prefix = "[OrvCLOUD] ";
    const float Patience = 5;

    static readonly Queue<(CloudState State, Action<bool, CloudCopy?> Use)> waiting = [];
    static Func<bool>? IsLoggedInFN;
    static Func<TimeSpan>? GetPlayTimeFN;
    static int question;

    /// <summary>True when the player has accepted or declined the cloud copy.</summary>
    static bool decided;

    public static ICloudSlot? Slot { get; set; }

    public static CloudState CloudCurrentState { get; private set; }

    public static void Initialize(string SaveFileName, Func<bool> isLoggedIn, Func<TimeSpan> timePlayed) =>
        (Slot, IsLoggedInFN, GetPlayTimeFN) = (new CloudFolder(SaveFileName), isLoggedIn, timePlayed);

    public static bool CanSaveToCloud() => Slot is not null && (IsLoggedInFN?.Invoke() ?? false);

    public static void SaveData(byte[] DataBuffer)
    {
        if (!CanSaveToCloud())
            return;
        var fresh = new CloudCopy(DataBuffer, GetPlayTimeFN!());
        Ask(CloudState.Saving, (answered, there) =>
        {
            if (answered && (decided || there is null || there.PlayedTime <= fresh.PlayedTime))
                Slot!.Write(fresh, there?.PlayedTime > fresh.PlayedTime);
            else
                Log.Info(Prefix + "The copy that is there stays");
        });
    }

    /// <summary>Calls the callback exactly once, with the copy or with null.</summary>
    public static void LoadData(Action<byte[]?> callback)
    {
        if (CanSaveToCloud())
            Ask(CloudState.Loading, (_, copy) => callback(copy?.Data));
        else
            callback(null);
    }

    public static void Decide() => decided = true;

    static void Ask(CloudState state, Action<bool, CloudCopy?> use)
    {
        waiting.Enqueue((state, use));
        if (CloudCurrentState == CloudState.Idle)
            Next();
    }

    static void Next()
    {
        CloudCurrentState = CloudState.Idle;
        if (!waiting.TryPeek(out var next))
            return;
        CloudCurrentState = next.State;
        var mine = ++question;
        try
        {
            Slot!.Read(copy => Answer(mine, true, copy));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error(Prefix + $"Error opening the copy: {error.Message}");
            Answer(mine, false, null);
        }
        if (question == mine && CloudCurrentState != CloudState.Idle)
            Game.DelayedFunction(() => Answer(mine, false, null), Patience);
    }

    /// <summary>Ignores answers that arrive too late or twice.</summary>
    static void Answer(int asked, bool answered, CloudCopy? copy)
    {
        if (asked != question || !waiting.TryDequeue(out var done))
            return;
        question++;
        try
        {
            done.Use(answered, copy);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error(Prefix + $"{done.State} failed: {error.Message}");
        }
        catch (Exception error)
        {
            Log.Error(Prefix + $"{done.State} failed", error);
        }
        Next();
    }

    [StaticReset]
    public static void Reset()
    {
        waiting.Clear();
        (Slot, IsLoggedInFN, GetPlayTimeFN, CloudCurrentState, question, decided) = (null, null, null, CloudState.Idle, 0, false);
    }
}
