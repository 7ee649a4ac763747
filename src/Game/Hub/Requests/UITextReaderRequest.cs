namespace Emberway;

/// <summary>A long text to read.</summary>
public sealed class UITextReaderRequest() : UIRequest(UISubType.PopupTextReader, UIType.Popup)
{
    public string title = "";
    public string textAssetName = "";

    /// <summary>Asked for again when the text has been closed.</summary>
    public UIRequest? returnTo;
}
