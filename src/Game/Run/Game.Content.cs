namespace Emberway;

/// <summary>What the game is told by data.</summary>
public sealed partial class Game
{
    static GameDef? def;

    /// <summary>Every definition text by the name of its file.</summary>
    public static Dictionary<string, string>? defsByFilename;

    public static EmberprintBonusDefs emberBonuses = null!;
    public static BonusEventsDataFile bonusEvents = null!;

    /// <summary>The root of all tuning, read on first use.</summary>
    public static GameDef Def => def ??= LoadDef();

    public static string TEXT(string? token) => LocalizationManager.GetText(token);

    public static string[] TEXT(params IReadOnlyList<string> tokens) => [.. tokens.Select(token => TEXT(token))];

    /// <summary>Numbered texts: "prefix_0", "prefix_1" ...</summary>
    public static string[] TEXTNS(string prefix, int count) => [.. Enumerable.Range(0, count).Select(index => TEXT($"{prefix}_{index}"))];

    /// <summary>The next question reads everything anew.</summary>
    public static void ForgetContent()
    {
        def = null;
        DefManager.Reset();
        LocalizationManager.Reset();
        InputFilter.Reset();
    }

    static GameDef LoadDef()
    {
        OrvData.Register();
        return Resources.Load<GameDef>("GameDef") ?? throw new ContentException("tuning/GameDef.json", 0, "the file is missing");
    }
}
