/*
 * Builds the text key from the enum's number: Hard gives ui_difficulty_1.
 */
namespace Emberway;

public static class MapModeDifficultyExtensions
{
    public static string LocalizedNameEX(this MapModeDifficulty difficulty) => LocalizationManager.GetText($"ui_difficulty_{(int)difficulty}");
}
