using Emberway.Engine;

namespace Emberway.Tests.Foundation;

public sealed class TextTests : FoundationTest
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public override void Dispose()
    {
        Directory.Delete(folder, true);
        LocalizationManager.Reset();
        base.Dispose();
    }

    void UseUnits()
    {
        Directory.CreateDirectory(Path.Combine(folder, LocalizationManager.DataPath));
        File.WriteAllText(
            Path.Combine(folder, LocalizationManager.GetLanguagePath(LocalizedLanguage.English)),
            """
            token;text
            ui_common_years_short;{YEARS}y
            ui_common_days_short;{DAYS}d
            ui_common_hours_short;{HOURS}h
            ui_common_minutes_short;{MINUTES}m
            ui_common_seconds;{TIME}s
            ui_common_less_than_aminute;soon
            """
        );
        Resources.AddRoot(folder);
    }

    [Theory]
    [InlineData("1.00:05:00", "1d  05m", "24:05:00", "1d")]
    [InlineData("1.00:00:00", "1d ", "24:00:00", "1d")]
    [InlineData("2.05:10:00", "2d 5h", "53:10:00", "2d")]
    [InlineData("01:59:30", "2h", "1:59:30", "1h")]
    [InlineData("01:00:00", "1h", "1:00:00", "1h")]
    [InlineData("00:03:00", "03m", "3:00", "3m")]
    [InlineData("00:05:07", "05m 7s", "5:07", "5m")]
    [InlineData("00:00:09", "9s", "0:09", "soon")]
    [InlineData("00:00:00", "0s", "0:00", "soon")]
    [InlineData("366.12:00:00", "366d 12h", "8796:00:00", "1y 1d")]
    [InlineData("365.12:00:00", "365d 12h", "8772:00:00", "1y")]
    [InlineData("365.00:00:00", "365d ", "8760:00:00", "365d")]
    public void Remaining_time_is_formatted(string span, string condensed, string clock, string largest)
    {
        UseUnits();
        var time = TimeSpan.Parse(span);
        Assert.Equal((condensed, clock, largest), (time.ToCondensedHMSLeftString(), time.ToHMSTimeLeftString(), time.LocalizedFormattedSpan()));
        Assert.Equal("00", (-time - TimeSpan.FromSeconds(1)).ToHMSTimeLeftString());
    }

    [Fact]
    public void Versions_compare_by_their_parts()
    {
        Assert.Equal([true, true, false, false], new[] { "1.4.3", "1.4", "1.5", "soon" }.Select(BuildVersion.IsCurrentOrGreaterVersion));
        Assert.True("1.4.0".VersionGreater("1.4"));
        Assert.False("x".VersionGreaterEqual("1.0"));
        Assert.Single(complaints);
    }

    [Fact]
    public void Text_helpers_find_letters_and_remove_file_extensions()
    {
        Assert.Equal((3, -1, -1), ("abca".IndexOfNth('a', 2), "abca".IndexOfNth('a', 3), "abca".IndexOfNth('a', 0)));
        Assert.Equal(("maxHp_", "a.b", "abc"), ("max_hp_".ToTitleCase(), "a.b.png".RemoveExtension(), "abc".RemoveExtension()));
    }

    [Theory]
    [InlineData(0, "-------- ---")]
    [InlineData(0.05f, "a---e--- ---")]
    [InlineData(0.12f, "a---e--h --k")]
    [InlineData(0.75f, "abcdefgh ijk")]
    public void A_hidden_name_is_revealed_letter_by_letter(float progress, string shown) =>
        Assert.Equal(shown, "abcdefgh ijk".UnlockStringBasedOnProgress(progress));
}
