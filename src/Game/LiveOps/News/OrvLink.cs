/*
 * Keeps an address with one label per language. GetFinalLabel picks the label for the language
 * selected at the time of the call, so a shown label has to be read again after a change. A
 * language without a case gives an empty text, like an unfilled label.
 */
namespace Emberway;

public class OrvLink
{
    public string URL = "";
    public string English = "";
    public string French = "";
    public string Italian = "";
    public string German = "";
    public string Spanish = "";
    public string Chinese = "";
    public string Korean = "";
    public string Japanese = "";

    /// <summary>The text in the player's language; empty when there is none.</summary>
    public string GetFinalLabel() =>
        Game.gameSettings.selectedLanguage switch
        {
            LocalizedLanguage.English => English,
            LocalizedLanguage.Chinese => Chinese,
            LocalizedLanguage.Korean => Korean,
            LocalizedLanguage.Japanese => Japanese,
            LocalizedLanguage.German => German,
            LocalizedLanguage.Spanish => Spanish,
            LocalizedLanguage.French => French,
            LocalizedLanguage.Italian => Italian,
            _ => "",
        };
}
