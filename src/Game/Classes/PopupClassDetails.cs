/*
 * Fills a card window with one class and lets the player switch to it. SetContent stores the class
 * definition and calls Refresh, which compares the player's own progress with the current class to
 * choose the button, the rule text and the warning. SwitchClass only asks PlayerManager for the
 * change; the window redraws and celebrates when the OnClassSwitch event arrives. The window
 * listens to that event from Init until TransOutCR.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>The details of a class: strengths, the player's progress with it, and a button to switch to it.</summary>
public sealed class PopupClassDetails : CardWindow
{
    /// <summary>The menu's second figure; the first one belongs to the hub.</summary>
    const int FigureIndex = 1;

    /// <summary>Below this level a hero only stands a chance in the first area, while the map still offers the last one.</summary>
    const int Experienced = 5;

    Transform PodiumPlace_T = null!;
    UISprite ItemIcon_UISprite = null!;
    UILabel ClassName_UILabel = null!;
    UILabel Class_Desc_UILabel = null!;
    UILabel Ability_Desc_UILabel = null!;
    UILabel Armor_Desc_UILabel = null!;
    UILabel Weapon_Desc_UILabel = null!;
    UILabel Requirements_UILabel = null!;
    UILabel Begins_UILabel = null!;
    OrvButton ClassSwitchButton_OrvButton = null!;
    OrvButton Close_OrvButton = null!;

    CmpHeroPodium heroPodium = null!;
    /// <summary>
    /// Null until a fitting request arrives; SwitchClass and OnClassSwitch check for that.
    /// </summary>
    CharacterClassDef? characterClassDef;

    protected override void OnMade()
    {
        base.OnMade();
        transInPos = transOutPos = UIPosition.MidRight;
        heroPodium = CmpHeroPodium.Spawn(PodiumPlace_T);
        Close_OrvButton.Subscribe(Close);
        ClassSwitchButton_OrvButton.Subscribe(SwitchClass, SoundFXType.UiClickPositive);
    }

    public override void SetContent(UIRequest request)
    {
        // A request of another type, without an item, or with an item that has no class definition
        // leaves the window as it was.
        if (request is not ClassDetailsRequest { item: { characterClassDef: { } def } item } details)
            return;
        characterClassDef = def;
        TakeCard(item, details.cards);
        // Refresh shows level stats on the podium, so the podium is given its class first.
        heroPodium.Init(def.id, true, FigureIndex);
        Refresh(def);
    }

    protected override UIRequest RequestFor(CmpInventoryItem other, CmpInventoryItem[] list) => new ClassDetailsRequest { item = other, cards = list };

    void Refresh(CharacterClassDef def)
    {
        // Null when the player does not own the class; the button, the rule text and the warning
        // below depend on it.
        var owned = PlayerManager.GetClassInstance(def.id);
        ItemIcon_UISprite.Sprite = BattleSuperAbility.GetIconName(def.id);
        ItemIcon_UISprite.MakePixelPerfect();
        (ClassName_UILabel.Text, Class_Desc_UILabel.Text) = (def.Name, def.Desc);
        (Ability_Desc_UILabel.Text, Armor_Desc_UILabel.Text, Weapon_Desc_UILabel.Text) = (def.Ability, def.Armour, def.Weapon);
        heroPodium.ShowLevelStats(true, owned);
        // Only a class that is owned and not already in use can be switched to.
        ClassSwitchButton_OrvButton.Object.SetActive(owned is not null && def.id != PlayerManager.CurrentCharacterClass);
        // Only the rule text is wanted here; it is shown when the class is not owned.
        def.CanEquip(out var rule);
        Requirements_UILabel.Text =
            owned is null ? rule
            : def.id == PlayerManager.CurrentCharacterClass ? Game.TEXT("ui_class_current")
            : "";
        // Comparing a missing level gives false, so a class that is not owned shows no warning,
        // and neither does the current class against itself. With level 3 here and 12 in the
        // current class, the warning appears.
        Begins_UILabel.Text = PlayerManager.CurrentClassInst is { } current && owned?.level < current.level ? Warning(owned, current) : "";
    }

    /// <summary>The hero becomes weaker for a while, and should know before the switch that nothing is lost.</summary>
    static string Warning(CharacterClassInst next, CharacterClassInst current)
    {
        var text = Game.TEXT("ui_class_begins")
            .Replace("{LEVEL}", $"{next.level}")
            .Replace("{CLASS}", current.classDefId.LocalizedName())
            .Replace("{KEPT}", $"{current.level}");
        // A class at level 4 gets the extra sentence about the first area, one at level 5 does
        // not.
        return next.level < Experienced ? $"{text} {Game.TEXT("ui_class_first_area")}" : text;
    }

    public override void Init()
    {
        base.Init();
        // Removing a handler that is not there does nothing, so this pair leaves one subscription
        // even when Init runs again.
        PlayerManager.OnClassSwitch -= OnClassSwitch;
        PlayerManager.OnClassSwitch += OnClassSwitch;
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        heroPodium.Tick(dt);
    }

    void SwitchClass()
    {
        // Nothing is sent while another request is being processed, or when the class shown is
        // already the current one.
        if (!CanClick() || PlayerManager.processingRequest || characterClassDef is not { } def || def.id == PlayerManager.CurrentCharacterClass)
            return;
        Audio.PlaySound(SoundFXType.UiClassChanged);
        PlayerManager.TrySwitchCharacter(def.id);
        CmpInventoryItem.Changed(false);
    }

    void OnClassSwitch()
    {
        // The texts and the button are redrawn before the effects, so the switch button is gone
        // once the class has become the current one.
        if (characterClassDef is { } def)
            Refresh(def);
        TweenRoutines.Pop(ItemIcon_UISprite.Transform, 0.2f, 0.2f);
        CmpUIAnim.ShowStarBurst(ItemIcon_UISprite.Transform.Position.Vec2(), ItemIcon_UISprite.Transform);
        UI.ShowFireworks(ItemIcon_UISprite, 6);
        heroPodium.PlayClassSwitchEffect(PlayerManager.CurrentCharacterClass);
    }

    protected override IEnumerator TransOutCR()
    {
        // The method has no yield of its own, so the handler is removed as soon as it is called
        // and not when the returned routine is first stepped.
        PlayerManager.OnClassSwitch -= OnClassSwitch;
        return base.TransOutCR();
    }
}
