using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>All figures and props that cut scenes can use.</summary>
public class CutSceneData : OrvData
{
    public NPCDef[] npcs = [];
    public PropDef[] props = [];
    public UIPropDef[] uiProps = [];

    [JsonIgnore]
    public Dictionary<Character, NPCDef> npcDic = [];

    [JsonIgnore]
    public Dictionary<int, PropDef> propDic = [];

    [JsonIgnore]
    public Dictionary<int, UIPropDef> uiPropDic = [];

    protected override void OnEnable()
    {
        npcDic = npcs.UniqueBy(npc => npc.character, "CutSceneData.npcs");
        propDic = props.UniqueBy(prop => prop.id, "CutSceneData.props");
        uiPropDic = uiProps.UniqueBy(prop => prop.id, "CutSceneData.uiProps");
    }

    public NPCDef? GetNPCDef(Character character) => npcDic.GetValueOrDefault(character);

    public PropDef? GetPropDef(int id) => propDic.GetValueOrDefault(id);

    public UIPropDef? GetUIPropDef(int id) => uiPropDic.GetValueOrDefault(id);
}
