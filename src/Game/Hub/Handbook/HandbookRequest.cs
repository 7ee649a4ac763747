namespace Emberway;

/// <summary>Opens the handbook at a tab.</summary>
public sealed class HandbookRequest(HandbookTab tab) : UIRequest(UISubType.SubScreenHandbook, UIType.SubScreen)
{
    public readonly HandbookTab tab = tab;
}
