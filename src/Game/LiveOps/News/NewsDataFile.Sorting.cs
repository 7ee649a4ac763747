/*
 * Compares two news definitions by show time, the earlier one first.
 */
namespace Emberway;

public partial class NewsDataFile
{
    public static int SortNewsByDate(NewsDef a, NewsDef b) => a.showTime.ToDateTime.CompareTo(b.showTime.ToDateTime);
}
