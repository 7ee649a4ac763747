namespace Emberway;

public class MonsterTierRandomDropTable
{
    public MonsterTier monsterTier;
    public MonsterTierRandomDropRow[] rows = [];

    /// <summary>The weights are interpolated between two rows; outside the table the first or last row is used.</summary>
    public MonsterTierRandomDropRow GetDropRowForLevel(int playerLevel)
    {
        var next = Array.FindIndex(rows, row => row.level > playerLevel);
        if (next < 0)
            next = rows.Length;
        var lower = rows[Math.Max(next - 1, 0)];
        var upper = next > 0 && next < rows.Length ? rows[next] : lower;
        var way = upper == lower ? 1 : (float)(playerLevel - lower.level) / (upper.level - lower.level);
        return new MonsterTierRandomDropRow
        {
            level = playerLevel,
            basicWeight = Between(lower.basicWeight, upper.basicWeight),
            magicalWeight = Between(lower.magicalWeight, upper.magicalWeight),
            rareWeight = Between(lower.rareWeight, upper.rareWeight),
            mythicWeight = Between(lower.mythicWeight, upper.mythicWeight),
            legendaryWeight = Between(lower.legendaryWeight, upper.legendaryWeight),
        };

        int Between(int from, int to) => (int)MathF.Round(way * (to - from) + from);
    }

    /// <summary>The weights for the player levels 1 to 99, a line each.</summary>
    public string ToCSV() => string.Concat(Enumerable.Range(1, 99).Select(level => GetDropRowForLevel(level).ToCSV()));
}
