namespace Emberway;

/// <summary>Everyone and everything that cut scenes may show.</summary>
public class CutSceneData : OrvData
{
    public NPCDef[] npcs = [];
    public PropDef[] props = [];
    public UIPropDef[] uiProps = [];
}
