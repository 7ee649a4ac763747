/*
 * Holds the post and notification texts for one language.
 */
namespace Emberway;

public class NewsLocVersion
{
    public LocalizedLanguage language;
    public string title = "";
    public string body = "";
    public string notifTitle = "";
    public string notifBody = "";
}
