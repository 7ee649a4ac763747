/*
 * Holds the tunable numbers of map mode, with defaults for data that leaves them out.
 */
namespace Emberway;

public class MapModeFile : BaseDataFile
{
    public int maxPlayerEnergy;
    public int newPlayerEnergyAmount = 25;
    public int energyRegenTime = 60;
    public int dailyWheelSpins = 5;
    public int dailyFreeRelics = 5;
    public int dailyFreeRelicStrikes = 5;
    public int relicStrikeGemCost = 10;
    public int dailyFreeRevives = 3;
    public int numBackgrounds = 3;
    /// <summary>
    /// MapInfo.Place skips these areas, so a relic is not placed there even when they are among its
    /// candidates.
    /// </summary>
    public List<int> relicExcludeAreaIds = [];
    public int relicGoldConversionMult = 100;
    public MyColor easy = new(0, 1, 0, 1);
    public MyColor medium = new(1, 0.92156863f, 0.015686275f, 1);
    public MyColor hard = new(1, 0, 0, 1);
}
