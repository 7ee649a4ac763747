using System.Numerics;
using System.Text.RegularExpressions;
using Emberway.Engine;

namespace Emberway.Tests.Views;

/// <summary>A failure names the exhibit, which can then be viewed: <c>Look view PopupConfirm Russian 2 out.png</c>.</summary>
public sealed partial class TextFitTests
{
    const int StepsBetweenLooks = 20;
    const int Parts = 6;
    const float LeastContrast = 2.2f;

    /// <summary>The height of a frame's edge in pixels. Several lines keep clear of it; a single one may stand there, as a skill's level does.</summary>
    const float FrameEdge = 2;

    static readonly Rect Picture = Rect.FromCenter(Vector2.Zero, new Vector2(Screen.ArtWidth, Screen.ArtHeight));

    readonly SortedDictionary<string, string> faults = new(StringComparer.Ordinal);

    /// <summary>Each part tests every sixth exhibit, so that several processes can share the work.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    public void Every_text_that_a_label_may_get_can_be_read_in_every_language(int part)
    {
        var tried = new HashSet<string>();
        foreach (var words in Showing.All().Where((_, index) => index % Parts == part))
        {
            using var showing = new Showing(words, LocalizedLanguage.English);
            foreach (var left in showing.Steps())
            {
                Stencil.Speak();
                if (left % StepsBetweenLooks != 0)
                    continue;
                foreach (
                    var label in Showing.Labels.Where(label =>
                        tried.Add($"{Showing.NameOf(label)} {label.Size} {string.Join(' ', Stencil.TokensOf(label.Text))}")
                    )
                )
                    TryEverySaying(label, words);
            }
        }

        Assert.True(tried.Count > 100, $"Only {tried.Count} labels were seen");
        AssertNoFaults();
    }

    /// <summary>
    /// Views arrange themselves around their texts, so this test uses real languages: the one with the longest texts, and the one with the tallest
    /// letters.
    /// </summary>
    [Theory]
    [InlineData(LocalizedLanguage.German)]
    [InlineData(LocalizedLanguage.Japanese)]
    public void Texts_stand_out_and_keep_to_their_frames_and_clear_of_each_other(LocalizedLanguage language)
    {
        var measured = 0;
        foreach (var (index, words) in Showing.All().Index())
        {
            using var showing = new Showing(words, language);
            showing.Play();
            var labels = Showing.Labels.Where(label => label.IsVisible && label.FinalAlpha == 1 && label.Object.Get<OrvLabel>() is not null).ToList();
            foreach (var label in labels)
            {
                if ((Fault(label, labels) ?? (language == LocalizedLanguage.German ? FaultOfNumber(label) : null)) is { } fault)
                    faults.TryAdd($"{Showing.NameOf(label)} {fault}", $"\"{label.Text}\" in {words}");
            }
            // Colours are the same in all languages, so each measures every second exhibit.
            if (index % 2 == (language == LocalizedLanguage.German ? 0 : 1) && showing.HasOwnGround)
                measured += MeasureContrast(labels, words);
        }

        Assert.True(measured > 500, $"Only {measured} texts were in the open");
        AssertNoFaults();
    }

    int MeasureContrast(List<UILabel> labels, string words)
    {
        var contrast = new Contrast();
        var measured = 0;
        foreach (var label in labels)
        {
            // A sub-screen hides the screen behind it, whose letters may lie exactly under others of the same colour.
            var hidden = UI.activeSubscreen.Exists() && label.Object.GetInParents<UIBase>() == UI.activeScreen;
            if (hidden || dimmed.Contains(Showing.NameOf(label)) || contrast.Of(label) is not { } ratio)
                continue;
            measured++;
            if (ratio < LeastContrast)
                faults.TryAdd($"{Showing.NameOf(label)} is pale", $"{ratio:0.0} to 1, \"{label.Text}\" in {words}");
        }
        return measured;
    }

    /// <summary>Buttons that can't be pressed and locked slots.</summary>
    static readonly string[] dimmed = ["CmpFreeItem/Label", "CmpPopupEquipSlot/SlotNumber"];

    /// <summary>A smaller answer would look less important than the other one.</summary>
    [Fact]
    public void Answers_in_a_talk_keep_their_letter_size()
    {
        using var showing = new Showing("view PopupDialog 0", LocalizedLanguage.English);
        showing.Play();
        Stencil.Speak();
        var label = CmpDialogButton.Spawn(UI.Main_T)!.gameObject.GetInChildren<UILabel>()!;
        foreach (var token in LocalizationManager.GetAllText(LocalizedLanguage.English).Keys.Where(token => token.Contains("_choice_")))
        {
            label.Text = Game.TEXT(token);
            TryEverySaying(label, "a talk");
        }

        AssertNoFaults();
    }

    /// <summary>Few players find a secret, and no exhibit shows one.</summary>
    [Fact]
    public void What_a_secret_tells_can_be_read_in_every_language()
    {
        using var showing = new Showing("hud full", LocalizedLanguage.English);
        showing.Play();
        Stencil.Speak();
        var label = CmpMiniShoutout.Spawn(UI.Main_T).gameObject.GetInChildren<UILabel>()!;
        foreach (var secret in Game.Def.sessionSecretDefs.sessionSecrets)
        {
            label.Text = $"{Game.TEXT(secret.addProgressToken)} {secret.requiredAmount}/{secret.requiredAmount}";
            TryEverySaying(label, "a secret");
            label.Text = Game.TEXT(secret.completedToken);
            TryEverySaying(label, "a secret");
        }

        AssertNoFaults();
    }

    /// <summary>Some of them are in no exhibit.</summary>
    [Fact]
    public void The_fixed_texts_of_all_templates_can_be_read_in_every_language()
    {
        using var showing = new Showing("hub map", LocalizedLanguage.English);
        showing.Play();
        var board = new SceneObject("Board", UI.Main_T);
        board.SetActive(false);
        var labels = (
            from folder in new[] { "Components", "InnerScreens", "Popups", "Screens", "SubScreens" }
            from name in Resources.Names($"UI/{folder}")
            from label in Scene
                .Instantiate(Resources.Load<SceneObject>($"UI/{folder}/{name}")!, Vector3.Zero, 0, board.Transform)
                .GetAllInChildren<OrvLabel>(true)
            where !string.IsNullOrEmpty(label.Token)
            select (label.label, label.Token)
        ).ToList();
        foreach (var language in Stencil.Languages)
        {
            var texts = LocalizationManager.LoadLanguageFile(language);
            foreach (var (label, token) in labels)
            {
                ApplyAppearance(label, language);
                label.Text = texts[token];
                if (!label.IsLegible)
                    faults.TryAdd($"{Showing.NameOf(label)} ({label.Width} x {label.Height}), {token}, {language}", $"\"{label.Text}\"");
            }
        }

        Assert.True(labels.Count > 200, $"Only {labels.Count} labels have a fixed text");
        AssertNoFaults();
    }

    /// <summary>Some languages group digits by a space, which is wider than a comma.</summary>
    [Theory]
    [InlineData("hub map", "GoldVal", "", 999_999)]
    [InlineData("view SubScreenMiniEntrance 0", "Info_Best", "ui_common_best_value", 99_999)]
    public void Large_numbers_keep_their_letter_size_in_every_language(string words, string name, string token, int number)
    {
        using var showing = new Showing(words, LocalizedLanguage.English);
        showing.Play();
        var label = Showing.Labels.First(label => label.Name == name);
        foreach (var language in Stencil.Languages)
        {
            ApplyAppearance(label, language);
            var text = token == "" ? "{VALUE}" : LocalizationManager.LoadLanguageFile(language)[token];
            label.Text = text.Replace("{VALUE}", number.ToCommaString());
            if (!label.IsLegible || label.IsShrunk)
                faults.TryAdd($"{name}, {language}", label.Text);
        }

        AssertNoFaults();
    }

    /// <summary>Large numbers need their dots, and decimals a comma. Versions, dates and the players' codes are no such numbers.</summary>
    static string? FaultOfNumber(UILabel label) =>
        ForeignNumber().IsMatch(UIMarkup.Strip(label.Text)) && !Array.Exists(forDevelopers, Showing.NameOf(label).Contains)
            ? "isn't written as in German"
            : null;

    [GeneratedRegex(@"(?<![\w.:-])(\d{4,}|\d+,\d{3}|\d+\.\d{1,2})(?![\w.:-])")]
    private static partial Regex ForeignNumber();

    void AssertNoFaults() =>
        Assert.True(
            faults.Count == 0,
            $"{faults.Count} texts don't fit:\n{string.Join('\n', faults.Take(2000).Select(fault => $"{fault.Key}: {fault.Value}"))}"
        );

    void TryEverySaying(UILabel label, string words)
    {
        var written = label.Text;
        // The lists of the hero's attributes always show the same few of several hundred.
        var withRelatives = !label.Name.StartsWith("StatLabel", StringComparison.Ordinal);
        foreach (var language in Stencil.Languages)
        {
            ApplyAppearance(label, language);
            foreach (var (token, text) in Stencil.Sayings(written, language, withRelatives))
            {
                label.Text = text;
                if (!label.IsLegible || HasShrunk(label) || label.PrintedSize.X > Picture.Width)
                    faults.TryAdd($"{Showing.NameOf(label)} ({label.Width} x {label.Height}), {token}, {language}", $"\"{text}\" in {words}");
            }
        }
        ApplyAppearance(label, LocalizedLanguage.English);
        label.Text = written;
    }

    static void ApplyAppearance(UILabel label, LocalizedLanguage language)
    {
        LocalizationManager.currentLanguage = language;
        label.Object.Get<OrvLabel>()?.SetStyleNew(UI.Style);
    }

    /// <summary>Labels must keep the letter size of their role. Only views for developers may shrink them.</summary>
    static bool HasShrunk(UILabel label) => label.IsShrunk && !Array.Exists(forDevelopers, Showing.NameOf(label).Contains);

    static readonly string[] forDevelopers = ["Debug", "PopupSkillInfo", "SubScreenPlayer/"];

    static string? Fault(UILabel label, List<UILabel> others)
    {
        var ink = Ink(label);
        // A list of texts can be scrolled, so its labels may be cut off.
        if (!label.IsLegible && label.Object.GetInParents<UITextList>() is null)
            return "is cut or squeezed";
        if (HasShrunk(label))
            return "has shrunk";
        if (Picture.Contains(ink.Center) && !label.Panel!.IsClipped && Juts(ink, Picture))
            return "leaves the picture";
        var frame = Frame(label);
        if (frame is not null && Juts(ink, Area(frame)))
            return $"juts out of {frame.Name}";
        if (frame is not null && label.LineCount > 1 && (ink.Y < Area(frame).Y + FrameEdge || ink.Top > Area(frame).Top - FrameEdge))
            return $"stands on the edge of {frame.Name}";
        // Labels on different backgrounds don't count, because one background covers the other.
        var touched = others.Find(other =>
            other != label && other.Panel == label.Panel && Ink(other).Intersect(ink).Size is { X: > 0.5f, Y: > 0.5f } && Frame(other) == frame
        );
        return touched is null ? null : $"runs into {touched.Name}";
    }

    /// <summary>
    /// The topmost background below the middle of the text. Nearly square ones are left out: they hold icons, and a count may extend beyond their
    /// edge.
    /// </summary>
    static UISprite? Frame(UILabel label) =>
        label
            .Panel!.Object.GetAllInChildren<UISprite>(false)
            .Where(sprite => sprite.Panel == label.Panel && sprite.IsVisible && sprite.Type == UISpriteType.Sliced && sprite.Depth < label.Depth)
            .Where(sprite => (sprite.Width > 32 || sprite.Width > 1.2f * sprite.Height) && Area(sprite).Contains(Ink(label).Center))
            .MaxBy(sprite => sprite.Depth);

    static bool Juts(Rect ink, Rect frame) => ink.X < frame.X - 0.5f || ink.Right > frame.Right + 0.5f;

    static Rect Ink(UILabel label) => UICorners.Of(label.PrintedArea, label.Transform).In(UI.Main_T);

    static Rect Area(UIWidget widget) => widget.Corners.In(UI.Main_T);
}
