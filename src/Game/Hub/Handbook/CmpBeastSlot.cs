namespace Emberway;

/// <summary>A monster on a page of the bestiary; hidden until the hero has met it.</summary>
public sealed class CmpBeastSlot : OrvCmp
{
    public const string cmpName = "CmpBeastSlot";

    OrvButton Bg_OrvButton = null!;
    UISprite Icon_UISprite = null!;
    Transform SelectedFrame_T = null!;

    public int selectionIndex;
    public MonsterDef monsterDef = null!;

    public static CmpBeastSlot Spawn(Transform parent)
    {
        var slot = UIComponents.ObjFromTemplate<CmpBeastSlot>(cmpName, parent)!;
        slot.Initialize();
        return slot;
    }

    public void Initialize()
    {
        gameObject.SetActive(true);
        Icon_UISprite.Sprite = "";
        SelectedFrame_T.SetActive(false);
    }

    public void SetContent(int index, MonsterDef monster, Action? clickCallback)
    {
        (selectionIndex, monsterDef) = (index, monster);
        Refresh();
        Bg_OrvButton.clickCallback = clickCallback;
    }

    public void Refresh()
    {
        var seen = PlayerManager.monsterMastery.HasSeenMonster(monsterDef.id);
        Icon_UISprite.Sprite = "";
        Icon_UISprite.Atlas = seen ? Game.LoadRes<SpriteSet>("Atlases/Monsters") : Game.Def.uiAtlas;
        Icon_UISprite.Sprite = seen ? monsterDef.IconSmall : "area_icon_mystey";
        Icon_UISprite.MakePixelPerfect();
    }

    public void SetSelected(bool active, bool surpressSound) => SelectedFrame_T.SetActive(active);

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, cmpName);
    }
}
