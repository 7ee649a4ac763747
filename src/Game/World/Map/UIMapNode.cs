namespace Emberway;

/// <summary>One place on the picture of the world. Whoever shows it keeps its widgets here too.</summary>
public sealed class UIMapNode
{
    public UIMapNodeType Type;
    public int UniqueId;
    public int EmberprintNodeId;
    public Vector2 Position;
    public string AnimClipPath = "";
    public string InfoToken = "";
    public bool IsDisabled;

    public override string ToString() => $"Node ({UniqueId})";
}
