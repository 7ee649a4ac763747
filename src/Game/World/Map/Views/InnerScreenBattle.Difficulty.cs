using Emberway.Utils;
using Math = System.Math;

namespace Emberway;

/// <summary>The difficulty of the map. Each has its own progress. The choice isn't saved.</summary>
public sealed partial class InnerScreenBattle
{
    const float Raised = 3;

    public float fadeOutTime = 0.2f;
    public float fadeInTime = 1;
    public Curve? fadeOutCurve;
    public Curve? fadeInCurve;

    Routine? switching;
    MapModeDifficulty selectedDifficulty;

    OrvButton NormalButton_OrvButton = null!;
    OrvButton HardButton_OrvButton = null!;
    OrvButton HeroicButton_OrvButton = null!;
    UISprite NormalButton_UISprite = null!;
    UISprite HardButton_UISprite = null!;
    UISprite HeroicButton_UISprite = null!;
    UILabel NormalLabel_UILabel = null!;
    UILabel HardLabel_UILabel = null!;
    UILabel HeroicLabel_UILabel = null!;
    Transform NormalRelic_T = null!;
    Transform HardRelic_T = null!;
    Transform HeroicRelic_T = null!;
    UISprite ProgressBar_BG_UISprite = null!;
    UISprite ProgressBar_Fill_UISprite = null!;
    UILabel ProgressValueLabel_UILabel = null!;

    Transform[] RelicMarkers => [NormalRelic_T, HardRelic_T, HeroicRelic_T];

    /// <summary>Selects the next difficulty when the whole map is completed.</summary>
    void ChooseDifficulty()
    {
        var last = Progress.GetCompletedArea(Game.Def.AdventureMap.mapZoneDefs[^1].areas[^1].id);
        if (IsDone(last, MapModeDifficulty.Hard))
            selectedDifficulty = MapModeDifficulty.Heroic;
        else if (IsDone(last, MapModeDifficulty.Normal))
            selectedDifficulty = MapModeDifficulty.Hard;
    }

    static bool IsDone(MapInfo.Area? area, MapModeDifficulty difficulty) =>
        area?.completions.Exists(record => record.difficulty == difficulty && record.completionCount > 0) == true;

    void SetDifficulty(MapModeDifficulty difficulty)
    {
        if (inTransition)
            return;
        if (difficulty == MapModeDifficulty.Legendary)
        {
            TellOfLegend();
        }
        else if (difficulty != selectedDifficulty)
        {
            selectedDifficulty = difficulty;
            switching = Routines.Start(SwitchTransitionCR(), Object);
        }
    }

    /// <summary>Fades to black, builds the map again, and fades in.</summary>
    IEnumerator SwitchTransitionCR()
    {
        inTransition = true;
        yield return TweenRoutines.Fade(Blackout_UIPanel, 0, 1, fadeOutTime, fadeOutCurve);
        SetCurrentNodeStatus(true);
        RefreshDifficultyButtons();
        yield return OpenCurtainCR();
    }

    IEnumerator OpenCurtainCR()
    {
        yield return TweenRoutines.Fade(Blackout_UIPanel, 1, 0, fadeInTime, fadeInCurve);
        inTransition = false;
        switching = null;
    }

    /// <summary>The button of a difficulty has a mark while a relic can be found there.</summary>
    public void RefreshDifficultyButtons()
    {
        Show(NormalButton_UISprite, "green", MapModeDifficulty.Normal);
        Show(HardButton_UISprite, "red", MapModeDifficulty.Hard);
        Show(HeroicButton_UISprite, "purple", MapModeDifficulty.Heroic);
        for (var difficulty = MapModeDifficulty.Normal; difficulty <= MapModeDifficulty.Heroic; difficulty++)
        {
            if (
                !RelicMarkers[(int)difficulty].Object.ActiveSelf
                && Progress.relicOpportunities.Exists(relic => relic.difficulty == difficulty && !relic.collected)
            )
                Game.JuicyShow(RelicMarkers[(int)difficulty], true);
        }
    }

    void Show(UISprite button, string color, MapModeDifficulty difficulty)
    {
        var chosen = difficulty == selectedDifficulty;
        button.Sprite = $"button_small_{color}{(chosen ? "_additive" : "")}";
        button.Transform.LocalPosition = button.Transform.LocalPosition with { Y = chosen ? Raised : 0 };
    }

    static readonly (UILabelFontType, UILabelSizeType)[] NameLetters =
    [
        (UILabelFontType.OrvTitle_12, UILabelSizeType.Medium_10),
        (UILabelFontType.OrvFont_10, UILabelSizeType.Medium_10),
        (UILabelFontType.OrvFont_10, UILabelSizeType.Smaller_6),
    ];

    /// <summary>Shows the number of legendary resets behind each name.</summary>
    void NameDifficulties()
    {
        var rounds = PlatformManager.saveData!.playerData.legendaryCount;
        UILabel[] labels = [NormalLabel_UILabel, HardLabel_UILabel, HeroicLabel_UILabel];
        foreach (var (difficulty, label) in labels.Index())
            label.Text = Game.TEXT($"ui_difficulty_{difficulty}") + (rounds > 0 ? $" +{rounds}" : "");
        // All three use the letters in which the longest one fits.
        foreach (var (font, size) in NameLetters)
        {
            foreach (var label in labels.Select(label => label.Object.Get<OrvLabel>()!))
                label.NewStyle = label.newStyle with { font = font, size = size };
            if (!labels.Any(label => label.IsShrunk))
                return;
        }
    }

    string BarName =>
        selectedDifficulty switch
        {
            MapModeDifficulty.Hard => "hard",
            MapModeDifficulty.Heroic => "heroic",
            _ => "normal",
        };

    void ShowProgressFrame() => ProgressBar_BG_UISprite.Sprite = "playerprogress_bar_" + BarName;

    /// <summary>Shows how much of the map is completed at this difficulty.</summary>
    void ShowProgress()
    {
        var done = totalDifficultyStarShards == 0 ? 0 : Math.Clamp((float)curDifficultyStars / totalDifficultyStarShards, 0, 1);
        ProgressBar_Fill_UISprite.Sprite = "playerprogress_bar_fill_" + BarName;
        ProgressBar_Fill_UISprite.FillAmount = done;
        ProgressValueLabel_UILabel.Text = $"{100 * done:0.#}%";
    }
}
