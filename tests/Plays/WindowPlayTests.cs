/*
 * Starts the pilot as a separate process with a real window, then checks its exit code, the
 * distance that it reports and the picture that it saved.
 */
using System.Diagnostics;
using Emberway.Engine;
using Emberway.Pilot;

namespace Emberway.Tests.Plays;

public sealed class WindowPlayTests : IDisposable
{
    readonly string picture = Path.Combine(Path.GetTempPath(), $"emberway-play-{Guid.NewGuid()}.png");

    /// <summary>
    /// File.Delete does nothing if the process never wrote the picture.
    /// </summary>
    public void Dispose() => File.Delete(picture);

    [Fact]
    public async Task The_scripted_player_sets_out_and_fights_in_the_real_window()
    {
        string[] words = [typeof(Session).Assembly.Location, "outing", "-seconds", "9", "-window", "yes", "-picture", picture];
        using var pilot = Process.Start(new ProcessStartInfo("dotnet", words) { RedirectStandardOutput = true, RedirectStandardError = true })!;
        // Both streams are read from the start. If one were left until the end, its pipe could
        // fill up and block the process for ever.
        var (told, complaints) = (pilot.StandardOutput.ReadToEndAsync(), pilot.StandardError.ReadToEndAsync());
        await pilot.WaitForExitAsync();

        Assert.True(pilot.ExitCode == 0, await complaints);
        // The distance must not begin with 0, so a hero who stood still fails.
        Assert.Matches(@"after (9|10) s, [1-9]\d* m", await told);
        // The picture must show the meadow, so much of it is green.
        var colours = Png.Read(picture).Data.Chunk(4).ToList();
        Assert.True(colours.Count(colour => colour[1] > colour[0] && colour[1] > colour[2]) > colours.Count / 10);
    }
}
