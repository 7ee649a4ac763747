namespace Emberway;

/// <summary>Shows a monster from the handbook.</summary>
public sealed class PopupMonsterRequest() : UIRequest(UISubType.PopupMonsterPrev, UIType.Popup)
{
    public MonsterDef? monsterDef;
}
