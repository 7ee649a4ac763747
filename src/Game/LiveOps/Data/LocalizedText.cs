/*
 * Pairs a language with a title and body; new entries start with sample text.
 */
namespace Emberway;

public sealed class LocalizedText
{
    public LocalizedLanguage language;
    public string title = "News Entry Title";
    public string DONTTOUCH = "";
    public string body = "Place to type a bunch of stuff \n testing next line. \n next.";
}
