namespace Emberway;

/// <summary>The travelling trader's offers, and the possible places of the trader, as last received from the server.</summary>
public static partial class PlayerManager
{
    public static RuzadoInstData? ruzadoData;

    /// <summary>Loads the offers again when they have expired, so that the trader stands in the right place when the hero arrives.</summary>
    public static void LoadRuzadoData(Action? done = null, Action? failed = null)
    {
        if (ruzadoData is { IsExpired: false })
        {
            done?.Invoke();
            return;
        }
        ServerManager.SendRequest(
            new LoadRuzadoDataRequest { function = "RuzadoService.LoadData" },
            reply =>
            {
                if (!ServerManager.GetResponseOfType<LoadRuzadoDataResponse>(reply, out var loaded) || !loaded.success)
                {
                    failed?.Invoke();
                    return;
                }
                ruzadoData = loaded.ruzadoData;
                done?.Invoke();
            },
            _ => failed?.Invoke()
        );
    }

    [StaticReset]
    internal static void ResetTrader() => ruzadoData = null;
}
