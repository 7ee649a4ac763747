namespace Emberway;

/// <summary>The square button of an ability or an item: icon, what is left of its rest, how many there are.</summary>
public sealed partial class CmpHudButton : OrvCmp
{
    const string cmpName = "CmpHudButton";

    UIWidget CmpHudButton_UIWidget = null!;
    UISprite Button_UISprite = null!;
    OrvButton Button_OrvButton = null!;
    UISprite Shadow_UISprite = null!;
    UISprite Item_UISprite = null!;
    UISprite Cooldown_UISprite = null!;
    UILabel CooldownLabel_UILabel = null!;
    OrvLabel Label_OrvLabel = null!;
    UISprite Cancel_UISprite = null!;
    OrvUIAnim AnimatedSprite_OrvUIAnim = null!;
    UISprite AnimatedSprite_UISprite = null!;

    /// <summary>The slot that it shows.</summary>
    public int index;

    public BattleAbility? ability;
    public Ability_Def? abilityDef;
    public BattleItem? battleItem;

    public UIWidget main => CmpHudButton_UIWidget;

    public OrvButton button => Button_OrvButton;

    public static CmpHudButton Spawn(Transform parent)
    {
        var made = UIComponents.ObjFromTemplate<CmpHudButton>(cmpName, parent)!;
        made.abilityDef = null;
        made.button.Initialize();
        // A button that rests keeps its look; only its picture says so.
        made.button.SetDisabledSprite(made.Button_UISprite.Sprite);
        made.button.alternateBulgeTransform = made.transform;
        made.ResetState(false);
        return made;
    }

    public void ResetState(bool playEquippedEffect)
    {
        Shadow_UISprite.Object.SetActive(false);
        Cancel_UISprite.Object.SetActive(false);
        CooldownLabel_UILabel.Object.SetActive(false);
        AnimatedSprite_OrvUIAnim.Object.SetActive(webTapsLeft > 0);
        unlockedAnim_T.Object.SetActive(false);
        Item_UISprite.Sprite = "";
        Cooldown_UISprite.FillAmount = 0;
        Label_OrvLabel.label.Text = "";
        if (ScreenHUD.InRunUnlockEnabled && playEquippedEffect)
            InRunUnlock();
    }

    public void SetContent(BattleItem? item)
    {
        battleItem = item;
        if (item is not null)
            item.button = this;
    }

    public void SetContent(BattleAbility? shown)
    {
        ability = shown;
        if (shown is null)
            return;
        abilityDef = shown.AbilityDef;
        shown.button = this;
    }

    public void SetContent(KeyItemDef? keyItem)
    {
        if (keyItem is not null)
            Item_UISprite.Sprite = keyItem.Icon;
    }

    /// <param name="rest">What is left of the rest, 0 to 1; 1 also when it can't be used for another reason.</param>
    /// <param name="seconds">Shown while it rests.</param>
    public void Show(string icon, float rest, int seconds, bool ready, bool waitsForTarget)
    {
        Item_UISprite.Sprite = icon;
        Cooldown_UISprite.FillAmount = rest;
        Button_UISprite.Sprite = ready ? "frame_2" : "frame_3";
        var counts = rest > 0 && seconds > 0;
        CooldownLabel_UILabel.Object.SetActive(counts);
        if (counts)
            CooldownLabel_UILabel.Text = seconds.ToString();
        Cancel_UISprite.Object.SetActive(waitsForTarget);
    }

    public void ShowLabel(string text, UILabelColorType color, UILabelStrokeType stroke)
    {
        Label_OrvLabel.label.Text = text;
        if (Label_OrvLabel.newStyle.color != color || Label_OrvLabel.newStyle.stroke != stroke)
            Label_OrvLabel.SetColorAndStroke(color, stroke);
    }

    public void ShowShadow(bool shown) => Shadow_UISprite.Object.SetActive(shown);

    public void ShowEmpty()
    {
        Show("", 0, 0, false, false);
        ShowShadow(false);
        Label_OrvLabel.label.Text = "";
    }
}
