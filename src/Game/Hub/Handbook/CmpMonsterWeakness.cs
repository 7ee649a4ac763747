namespace Emberway;

/// <summary>An element against which a monster is strong or weak. A tap explains it.</summary>
public sealed class CmpMonsterWeakness : OrvCmp
{
    public const string cmpName = "CmpMonsterWeakness";

    UISprite Icon_UISprite = null!;
    OrvButton Icon_OrvButton = null!;

    public static CmpMonsterWeakness Spawn(Transform parent)
    {
        var icon = UIComponents.ObjFromTemplate<CmpMonsterWeakness>(cmpName, parent)!;
        icon.gameObject.Name = cmpName;
        return icon;
    }

    public static void Populate(List<CmpMonsterWeakness> list, Transform parent, int count)
    {
        for (var i = 0; i < count; i++)
        {
            var icon = Spawn(parent);
            icon.transform.SiblingIndex = i;
            list.Add(icon);
        }
    }

    public void SetContent(MonsterDamageModifiers modifier, bool mystery)
    {
        var element = modifier.damageType.ToString().ToLowerInvariant();
        Icon_UISprite.Sprite = mystery ? "icon_damage_subtype_mystery" : modifier.SpriteName;
        Icon_OrvButton.clickCallback = mystery ? null : () => Explain(modifier.amount < 0 ? "ui_common_strongvs" : "ui_common_weakvs", element);
    }

    void Explain(string prefix, string element)
    {
        var text = $"{Game.TEXT(prefix)} {Game.TEXT("damagetype_" + element)} {Game.TEXT("ui_common_damage")}";
        UI.ShowText(text, Icon_UISprite.Transform.Position, UILabelColorType.White);
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, cmpName);
    }
}
