namespace Emberway;

/// <summary>A window of time: once, every few days, every week or every month.</summary>
public partial class ServerTimeSpan
{
    public bool enabled = true;
    public bool reocurring;
    public int reocurDays;
    public bool isWeekly;
    public bool isMonthly;
    public string startTime = "";
    public string endTime = "";
}
