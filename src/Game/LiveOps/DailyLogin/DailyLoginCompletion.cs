namespace Emberway;

public sealed class DailyLoginCompletion
{
    public int currentDay;
    public int cumulativeDay;
    public int cumulativeIndex;
}
