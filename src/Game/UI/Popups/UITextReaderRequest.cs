namespace Emberway;

/// <summary>A long text to read.</summary>
public sealed class UITextReaderRequest() : UIRequest(UISubType.PopupTextReader, UIType.Popup)
{
    public string title = "";
    public string textAssetName = "";

    /// <summary>The view to open again when the text is closed.</summary>
    public UIRequest? returnTo;
}
