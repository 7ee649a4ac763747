/*
 * Describes one news item with its texts, links and times. The text properties search for the
 * selected language at each read, so they follow a change of language, and they give an empty text
 * when no version matches.
 */
namespace Emberway;

public class NewsDef
{
    public int id;
    public bool enabled;
    public string niceName = "";
    public bool iconIsURL;
    public string icon = "";
    public SerializableDateTime showTime = new();
    public bool showNotifyMe;
    public SerializableDateTime notifTime = new();
    public NewsLocVersion[] localizedTexts = [];
    public OrvLink[] orvLinks = [];
    public bool showAvailableFor;
    public int availableMinutes;

    public int PersistentNewsId => id;

    NewsLocVersion? InPlayersLanguage => Array.Find(localizedTexts, version => version.language == Game.gameSettings.selectedLanguage);

    /// <summary>Empty when there is no text in the player's language.</summary>
    public string Title => InPlayersLanguage?.title ?? "";

    public string Body => InPlayersLanguage?.body ?? "";

    public string NotifTitle => InPlayersLanguage?.notifTitle ?? "";

    public string NotifBody => InPlayersLanguage?.notifBody ?? "";

    /// <summary>
    /// The number of versions must equal the number of languages, and no language may occur twice;
    /// together this means one version per language.
    /// </summary>
    public bool ValidLanguages() =>
        localizedTexts.Length == (int)LocalizedLanguage.Count && localizedTexts.DistinctBy(version => version.language).Count() == localizedTexts.Length;

    public bool Available()
    {
        var now = ServerManager.CurrentDateTime;
        var start = showTime.ToDateTime;
        // The end is excluded: a start at 12:00 with 30 minutes is available at 12:29 but not at
        // 12:30.
        return enabled && now >= start && (!showAvailableFor || now < start.AddMinutes(availableMinutes));
    }
}
