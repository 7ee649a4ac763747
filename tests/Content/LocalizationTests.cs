using System.Globalization;
using Emberway.Engine;

namespace Emberway.Tests.Content;

public sealed class LocalizationTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("emberway").FullName;

    public LocalizationTests()
    {
        Resources.AddRoot(folder);
        Directory.CreateDirectory(Path.Combine(folder, "texts"));
        Table(
            "English",
            "heading;is;skipped\nhello;Hello\\nthere\nhello;Too late\nonly_english;Sword\nbrand;Emberway{DNT}\nempty;\nthree;a;b\nnothing\n\ntip_2;b\ntip_1;a\n"
        );
        Table("German", "token;text\r\nhello;Hallo\r\n");
    }

    public void Dispose()
    {
        LocalizationManager.Reset();
        EngineState.Reset();
        Directory.Delete(folder, true);
    }

    void Table(string language, string text) => File.WriteAllText(Path.Combine(folder, "texts", language + ".csv"), text);

    [Theory]
    [InlineData("hello", "Hello\nthere")]
    [InlineData("brand", "Emberway")]
    [InlineData("empty", "")]
    [InlineData("heading", "heading")]
    [InlineData("three", "three")]
    [InlineData("nothing", "nothing")]
    [InlineData("", "")]
    public void Texts_are_found_by_token(string token, string text) => Assert.Equal(text, LocalizationManager.GetText(token));

    [Fact]
    public void A_missing_translation_falls_back_to_English()
    {
        LocalizationManager.ChangeLanguage(LocalizedLanguage.German);

        Assert.Equal("Hallo", LocalizationManager.GetText("hello"));
        Assert.Equal("Sword", LocalizationManager.GetText("only_english"));

        LocalizationManager.ChangeLanguage(LocalizedLanguage.Korean);
        Assert.Equal("Hello\nthere", LocalizationManager.GetText("hello"));
        Assert.True(LocalizationManager.UsesDynamicFont);
    }

    [Fact]
    public void The_language_event_is_raised_only_when_the_language_changes()
    {
        var heard = new List<string>();
        LocalizationManager.OnLocalizationChanged += () => heard.Add($"{LocalizationManager.currentLanguage}");

        LocalizationManager.ChangeLanguage(LocalizedLanguage.English);
        LocalizationManager.ChangeLanguage(LocalizedLanguage.German);
        LocalizationManager.ChangeLanguage(LocalizedLanguage.German);

        Assert.Equal(["German"], heard);
    }

    [Fact]
    public void Text_tokens_with_a_common_prefix_are_listed_in_file_order() =>
        Assert.Equal(["tip_2", "tip_1"], LocalizationManager.GetTokensBeginningWith("tip_"));

    [Theory]
    [InlineData("pt-BR", true, LocalizedLanguage.Portuguese)]
    [InlineData("zh-CN", true, LocalizedLanguage.Chinese)]
    [InlineData("zh-TW", false, LocalizedLanguage.English)]
    [InlineData("sv-SE", false, LocalizedLanguage.English)]
    public void The_system_language_is_taken_where_there_is_a_table(string culture, bool known, LocalizedLanguage expected)
    {
        Assert.Equal(known, LocalizationManager.TryGetSystemLanguage(CultureInfo.GetCultureInfo(culture), out var language));
        Assert.Equal(expected, language);
    }

    [Fact]
    public void Placeholders_are_filled_from_pairs()
    {
        Assert.Empty(LocalizationSubStringToken.CreateFromStringPairs("{A}", "1", "{B}"));
        var pairs = LocalizationSubStringToken.CreateFromStringPairs("{A}", "1", "{B}", "2");
        Assert.Equal("1-2-1", pairs.Aggregate("{A}-{B}-{A}", (line, pair) => pair.Replace(line)));
    }
}
