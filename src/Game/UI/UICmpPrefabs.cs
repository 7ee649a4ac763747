namespace Emberway;

/// <summary>Widgets that several views share, by template.</summary>
public class UICmpPrefabs : OrvData
{
    public string cmpTopInfo = "";
}
