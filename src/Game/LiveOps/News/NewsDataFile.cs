namespace Emberway;

public class NewsDataFile : BaseDataFile
{
    public NewsDef[] newsTemplates = [];

    public static int SortNewsByDate(NewsDef a, NewsDef b) => a.showTime.ToDateTime.CompareTo(b.showTime.ToDateTime);
}
