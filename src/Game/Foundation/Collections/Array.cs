namespace Emberway.Utils;

public static class Array
{
    /// <summary>A random index, in proportion to the weights; 0 when all weights are 0.</summary>
    public static int Weights(IReadOnlyList<int> chances)
    {
        var sum = 0;
        for (var i = 0; i < chances.Count; i++)
            sum += chances[i];
        var draw = Rng.Range(0, sum);
        for (var i = 0; i < chances.Count; i++)
        {
            if (draw < chances[i])
                return i;
            draw -= chances[i];
        }
        return 0;
    }
}
