using System.ComponentModel;
using Emberway.Tests.Run;

namespace Emberway.Tests.Platform;

public sealed class PlatformTests : IDisposable
{
    readonly List<string> opened = [];

    public PlatformTests() => WebLinks.opener = link => opened.Add(link.AbsoluteUri);

    public void Dispose() => WebLinks.Reset();

    [Theory]
    [InlineData("https://example.org/games?id=7", true)]
    [InlineData("mailto:help@example.org?subject=Lost%20sword", true)]
    [InlineData("http://example.org", false)]
    [InlineData("file:///usr/bin/true", false)]
    [InlineData("C:\\Windows\\System32\\calc.exe", false)]
    [InlineData("/usr/bin/true", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData("market://details?id=game", false)]
    [InlineData("example.org", false)]
    [InlineData("", false)]
    [InlineData(null, false)]
    public void Only_web_and_mail_links_are_opened(string? address, bool opens)
    {
        Assert.Equal(opens, WebLinks.Open(address));
        Assert.Equal(opens ? [address!] : [], opened);
    }

    [Fact]
    public void A_link_without_a_program_for_it_causes_no_error()
    {
        WebLinks.opener = _ => throw new Win32Exception("no browser");
        Assert.False(WebLinks.Open("https://example.org"));
    }

    [Fact]
    public void Store_pages_without_an_address_show_a_message()
    {
        PlatformManager.Reset();
        Assert.Equal(
            (PlatformType.Unknown, "", -1L),
            (PlatformManager.GetPlatformType(), PlatformManager.GetPlayerCode(), PlatformManager.GetAvailableDiskSpaceInBytes())
        );
        PlatformManager.Rate();

        using var game = new TestGame();
        WebLinks.opener = link => opened.Add(link.AbsoluteUri);
        Assert.Equal(PlatformType.Desktop, PlatformManager.GetPlatformType());
        Assert.True(PlatformManager.GetAvailableDiskSpaceInBytes() > 0);
        UI.PopupRequests.Clear();
        PlatformManager.Rate();
        PlatformManager.OpenGameURL();
        PlatformManager.ShowMoreGames();
        Assert.Equal(["No rating", "No page", "No page"], UI.PopupRequests.OfType<OkRequest>().Select(request => request.title));
        Game.Def.gamesPage = "https://example.org/games";
        PlatformManager.ShowMoreGames();
        Game.Def.gamesPage = "";
        Assert.Equal(["https://example.org/games"], opened);
    }
}
