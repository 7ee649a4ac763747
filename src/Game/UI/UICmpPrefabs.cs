namespace Emberway;

/// <summary>Templates of widgets that several views share.</summary>
public class UICmpPrefabs : OrvData
{
    public string cmpTopInfo = "";
}
