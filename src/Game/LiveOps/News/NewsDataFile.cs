/*
 * Finds news templates by id through a dictionary that the first lookup builds and keeps, so later
 * changes to the array aren't noticed. An unknown id logs an error and gives null.
 */
namespace Emberway;

public class NewsDataFile : BaseDataFile
{
    public NewsDef[] newsTemplates = [];

    Dictionary<int, NewsDef>? newsById;

    public NewsDef? GetNewsDefById(int id)
    {
        if ((newsById ??= newsTemplates.FirstBy(news => news.id)).TryGetValue(id, out var found))
            return found;
        Log.Error($"Tried to retrieve News Def Id:{id} which did not exist");
        return null;
    }

    public static int SortNewsByDate(NewsDef a, NewsDef b) => a.showTime.ToDateTime.CompareTo(b.showTime.ToDateTime);
}
