namespace Emberway;

/// <summary>A relic and its number for the current class.</summary>
public sealed class CmpRelic : OrvCmp
{
    public const string CMP_NAME = "CmpRelic";

    /// <summary>The colour for a relic that the class has completely.</summary>
    static readonly Color Complete = Colors.HexToColor("5cb4ff");

    OrvButton CmpRelic_OrvButton = null!;
    UISprite CmpRelic_UISprite = null!;
    UISprite RelicIcon_UISprite = null!;
    OrvLabel AmountLabel_OrvLabel = null!;
    Transform LockFade_T = null!;
    Transform LockIcon_T = null!;
    OrvUIAnim Notif_OrvUIAnim = null!;

    public UIDragScrollView CmpRelic_UIDragScrollView = null!;

    public Relic def = null!;
    public RelicInst? inst;
    public bool owned;
    public bool selected;
    public Action<CmpRelic>? onClick;

    public string Amount => $"{inst?.level ?? 0}/{def.maxLevel}";

    public static CmpRelic Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpRelic>(CMP_NAME, parent)!;

    public void SetContent(Relic relic, Action<CmpRelic>? clicked)
    {
        (def, onClick) = (relic, clicked);
        inst = PlayerManager.CurrentClassInst?.GetRelicInstance(relic.id);
        owned = inst is not null;
        CmpRelic_UISprite.Color = inst?.level == relic.maxLevel ? Complete : Colors.NORMAL_COLOR;
        Refresh();
    }

    public void Refresh()
    {
        RelicIcon_UISprite.Sprite = def.Icon;
        CmpRelic_OrvButton.clickCallback = Clicked;
        Notif_OrvUIAnim.Show(inst is { isNew: true } ? UIAnimationType.NewNotification : UIAnimationType.NONE);
        LockFade_T.SetActive(!owned);
        LockIcon_T.SetActive(false);
        AmountLabel_OrvLabel.label.Text = Amount;
        Select(false);
    }

    public void Select(bool select)
    {
        selected = select;
        CmpRelic_UISprite.Sprite = select ? "frame_skill_selected" : "frame_skill";
    }

    public void Clicked()
    {
        if (inst is { isNew: true })
        {
            inst.isNew = false;
            PlayerManager.SavePlayerData(toCloud: false);
        }
        onClick?.Invoke(this);
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
