namespace Emberway;

/// <summary>The card of something that the player owns or could own.</summary>
public sealed partial class CmpInventoryItem : OrvCmp;
