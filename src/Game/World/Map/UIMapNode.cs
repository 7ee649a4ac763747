namespace Emberway;

/// <summary>A place on the world map. Views store its widgets here too.</summary>
public sealed class UIMapNode
{
    public UIMapNodeType Type;
    public int UniqueId;
    public int EmberprintNodeId;
    public Vector2 Position;
    public string AnimClipPath = "";
    public string InfoToken = "";
    public bool IsDisabled;

    /// <summary>The player hasn't been there yet, so no details are shown.</summary>
    public bool IsLocked;

    public override string ToString() => $"Node ({UniqueId})";
}
