namespace Emberway;

/// <summary>Adverts. While one shows, the game stands still and is quiet.</summary>
public static partial class OrvADS
{
    static Action<bool>? isWatching;

    public static bool IsShowingAd { get; private set; }

    /// <param name="IsWatchingFN">Told when an advert covers the game, and when it is gone.</param>
    public static void Initialize(Action<bool> IsWatchingFN) => isWatching = IsWatchingFN;

    /// <summary>Called once a step while no advert shows.</summary>
    public static void Tick(float dt) { }

    /// <summary>Called instead of everything else in the game while one shows.</summary>
    public static void TickShown(float dt) { }

    public static void AppPaused(bool isPaused) { }

    /// <summary>The advert calls it when it comes and when it is gone.</summary>
    public static void Cover(bool showing)
    {
        IsShowingAd = showing;
        isWatching?.Invoke(showing);
    }

    public static void Reset()
    {
        IsShowingAd = false;
        isWatching = null;
    }
}
