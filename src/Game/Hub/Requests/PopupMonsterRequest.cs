namespace Emberway;

/// <summary>A monster of the handbook.</summary>
public sealed class PopupMonsterRequest() : UIRequest(UISubType.PopupMonsterPrev, UIType.Popup)
{
    public MonsterDef? monsterDef;
}
