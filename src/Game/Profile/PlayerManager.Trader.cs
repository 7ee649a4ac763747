namespace Emberway;

/// <summary>What the travelling trader offers, and where the trader may stand, as far as the server has told.</summary>
public static partial class PlayerManager
{
    public static RuzadoInstData? ruzadoData;

    /// <summary>Asks anew when the offers have changed, so that the trader is in the right place when the hero comes by.</summary>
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
