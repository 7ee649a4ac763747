namespace Emberway;

/// <summary>Widgets that several views share, by template.</summary>
public partial class UICmpPrefabs : OrvData
{
    public string cmpTopInfo = "";
}
