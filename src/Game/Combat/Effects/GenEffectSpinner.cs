namespace Emberway;

/// <summary>Sends rings of sprite effects away from an actor, or towards it.</summary>
public sealed class GenEffectSpinner(GenEffectSpinnerData data, Transform master)
{
    readonly List<GenEffectSpinnerLayer> layers = [];

    /// <summary>Runs the whole spin. It pauses with the game.</summary>
    public IEnumerator SpinEffectCR()
    {
        var untilNext = data.layerStaggerTime;
        Launch();
        for (var time = 0f; time < data.totalSpinTime && master.Exists(); )
        {
            time += Game.dt;
            untilNext -= Game.dt;
            if (untilNext <= 0 && layers.Count < data.layerCount)
            {
                Launch();
                untilNext = data.layerStaggerTime;
            }
            layers.ForEach(layer => layer.Tick(master.Position, Game.dt));
            if (layers.Count >= data.layerCount && layers.TrueForAll(layer => layer.dead))
                yield break;
            do yield return null;
            while (!Game.NotPaused());
        }
    }

    void Launch() => layers.Add(new GenEffectSpinnerLayer(master.Position, data.totalSpinTime / Math.Max(data.layerCount, 1), data));
}
