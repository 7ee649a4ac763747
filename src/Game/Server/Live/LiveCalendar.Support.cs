namespace Emberway;

/// <summary>Now and then support sends a gift to everybody who plays.</summary>
public sealed partial class LiveCalendar
{
    /// <summary>Keeps the numbers of seasons above 0, which means none.</summary>
    const int FirstSeason = 1000;

    public int periodsASeason;
    public SupportGiftData[] supportGifts = [];

    /// <summary>Once a season, also when the clock is set back. It is booked with the save that the gift itself brings.</summary>
    public static SupportGiftData[] TakeSupportGifts(DateTime now)
    {
        if (PlatformManager.saveData?.playerData.localServer is not { } memory)
            return [];
        var calendar = Read<LiveCalendar>(Turns);
        var season = FirstSeason + (int)Math.Floor((double)calendar.PeriodAt(now).Number / calendar.periodsASeason);
        // A season further ahead than the next one was booked by a clock that was wrong.
        var startsAnew = memory.supportSeason == 0 || memory.supportSeason > season + 1;
        if (season <= memory.supportSeason && !startsAnew)
            return [];
        memory.supportSeason = season;
        return startsAnew ? [] : [calendar.supportGifts[season % calendar.supportGifts.Length]];
    }
}
