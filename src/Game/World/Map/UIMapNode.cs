namespace Emberway;

/// <summary>One place on the picture of the world. Views keep its widgets here too.</summary>
public sealed class UIMapNode
{
    public UIMapNodeType Type;
    public int UniqueId;
    public int EmberprintNodeId;
    public Vector2 Position;
    public string AnimClipPath = "";
    public string InfoToken = "";
    public bool IsDisabled;

    /// <summary>Nobody has been there yet: it tells nothing.</summary>
    public bool IsLocked;

    public override string ToString() => $"Node ({UniqueId})";
}
