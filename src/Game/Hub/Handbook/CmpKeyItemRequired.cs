namespace Emberway;

/// <summary>Covers a button that needs a key item or a level, and says which, until the player has it.</summary>
public sealed class CmpKeyItemRequired : OrvCmp
{
    public const string cmpName = "CmpKeyItemRequired";

    UISprite SlotSprite_UISprite = null!;
    UISprite KeyItemSprite_UISprite = null!;
    UILabel RequiredLabel_UILabel = null!;
    KeyItemDef? _def;
    KeyItemInst? _inst;

    public static CmpKeyItemRequired Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpKeyItemRequired>(cmpName, parent)!;

    /// <param name="bgToCopy">The sprite whose size the cover takes.</param>
    public void SetContent(int keyItemId, OrvButton button, Action hasAction, Action? notHaveAction, UIWidget bgToCopy, float keyItemIconYOffset)
    {
        _inst = PlayerManager.keyItems.GetInst(keyItemId);
        _def = DefManager.GetKeyItemDef(keyItemId);
        var text = Game.TEXT("ui_common_keyItem_required").Replace("{KEYITEM}", _def?.Name);
        Cover(_inst is not null, button, hasAction, notHaveAction, bgToCopy, keyItemIconYOffset, text, _def?.Icon ?? "");
    }

    public void SetLevelContent(int requiredLevel, OrvButton button, Action hasAction, Action? notHaveAction, UIWidget bgToCopy, float keyItemIconYOffset)
    {
        var text = Game.TEXT("ui_common_requireslevel").Replace("{LEVEL}", $"{requiredLevel}");
        Cover(PlayerManager.PlayerLevel >= requiredLevel, button, hasAction, notHaveAction, bgToCopy, keyItemIconYOffset, text, "");
    }

    void Cover(bool met, OrvButton button, Action hasAction, Action? notHaveAction, UIWidget bgToCopy, float iconY, string text, string icon)
    {
        gameObject.SetActive(!met);
        button.clickCallback = met ? hasAction : notHaveAction;
        if (met)
            return;
        RequiredLabel_UILabel.Text = text;
        KeyItemSprite_UISprite.Atlas = Game.Def.miscAtlas;
        KeyItemSprite_UISprite.Sprite = icon;
        KeyItemSprite_UISprite.Transform.LocalPosition = KeyItemSprite_UISprite.Transform.LocalPosition with { Y = iconY };
        SlotSprite_UISprite.SetSize(bgToCopy.Width, bgToCopy.Height);
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, cmpName);
    }
}
