using static Emberway.ThingLooks;

namespace Emberway;

/// <summary>A modification on the card of its tool; a tap selects it.</summary>
public sealed class CmpToolMod : OrvCmp
{
    public const string CMP_NAME = "CmpToolMod";

    OrvButton Bg_OrvButton = null!;
    UIDragScrollView Bg_UIDragScrollView = null!;
    UISprite Bg_UISprite = null!;
    UISprite Icon_UISprite = null!;
    OrvLabel UnlockLevel_OrvLabel = null!;

    public ToolInst tool = null!;
    public ToolModDef toolModDef = null!;

    public static CmpToolMod Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpToolMod>(CMP_NAME, parent)!;

    public void SetContent(ToolInst ofTool, ToolModDef mod, int position)
    {
        (tool, toolModDef) = (ofTool, mod);
        transform.SiblingIndex = position;
        Bg_OrvButton.clickCallback = EquipToolModClicked;
        Refresh();
    }

    public void Refresh()
    {
        var unlocked = tool.level >= toolModDef.unlockLevel;
        Icon_UISprite.Sprite = toolModDef.Icon;
        UnlockLevel_OrvLabel.label.Text = unlocked ? "" : LevelText(toolModDef.unlockLevel);
        Icon_UISprite.Color = Bg_UISprite.Color = unlocked ? Colors.NORMAL_COLOR : Colors.DISABLED_COLOR;
        var inUse = tool.equippedModDefId == toolModDef.id && PlayerManager.CurrentClassInst is { } current && tool.IsEquipped(current);
        Bg_UISprite.Sprite = inUse ? "frame_blue" : "frame_achievement";
    }

    public void EnableScrolling(bool enableScrolling) => Bg_UIDragScrollView.Enabled = enableScrolling;

    public void EquipToolModClicked()
    {
        if (tool.level < toolModDef.unlockLevel)
        {
            var needed = LocalizationManager.NameAndValue(tool.GetItemName(), LevelText(toolModDef.unlockLevel));
            UI.ShowText(needed, transform.Position with { X = 0 }, UILabelColorType.Red);
        }
        if (!tool.TryEquipMod(toolModDef))
            return;
        Audio.PlaySound(SoundFXType.UiEquipTool);
        CmpInventoryItem.Changed(false);
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
