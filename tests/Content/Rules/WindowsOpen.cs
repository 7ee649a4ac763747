using Emberway.Engine;

namespace Emberway.Tests.Content.Rules;

/// <summary>
/// Everything with limited dates is available at some hour of the next months. It never is when a weekly period runs past its own end, or when a date
/// is in the past.
/// </summary>
public sealed class WindowsOpen : Rule
{
    const int Days = 70;

    public override IEnumerable<string> Broken(WholeContent content)
    {
        var now = new DateTime(2026, 6, 1, 0, 30, 0);
        try
        {
            Clock.Use(null, () => now);
            var waiting = content.All<ServerTimeSpan>().Where(entry => entry.Record is { enabled: true, startTime: not "" }).ToList();
            for (var end = now.AddDays(Days); now < end && waiting.Count > 0; now = now.AddHours(1))
                waiting.RemoveAll(entry => entry.Record.IsActive);
            return waiting.Select(entry => $"{entry.Place}: the time from {entry.Record.startTime} to {entry.Record.endTime} never comes");
        }
        finally
        {
            Clock.Use(null, null);
        }
    }
}
