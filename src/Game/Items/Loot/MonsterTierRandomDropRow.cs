namespace Emberway;

public class MonsterTierRandomDropRow
{
    public int level;
    public int basicWeight;
    public int magicalWeight;
    public int rareWeight;
    public int mythicWeight;
    public int legendaryWeight;

    /// <summary>A line for a spreadsheet, with tabs between the numbers.</summary>
    public string ToCSV() => string.Join('\t', level, basicWeight, magicalWeight, rareWeight, mythicWeight, legendaryWeight) + "\r\n";
}
