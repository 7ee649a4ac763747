namespace Emberway;

/// <summary>What a staged tip shows, and when it is due.</summary>
public partial class PopupTipContent
{
    public float triggerTime;
}
