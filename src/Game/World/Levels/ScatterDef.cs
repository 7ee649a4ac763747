namespace Emberway;

public sealed class ScatterDef
{
    public string scenery = "";

    /// <summary>The part of the free tiles that get it.</summary>
    public float part;
}
