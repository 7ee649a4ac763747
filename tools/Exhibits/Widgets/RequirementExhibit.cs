/*
 * Shows three buttons, each with a CmpKeyItemRequired over it. Button builds the parts that the
 * rows share and passes them to a callback, which sets the requirement: a key item or a level.
 */
namespace Emberway;

/// <summary>Buttons that require a key item or a level, and one whose item the player has.</summary>
public sealed class RequirementExhibit : WidgetExhibit
{
    protected override string Name => "requirements";

    protected override void Fill()
    {
        // Given before the covers get their content, so that the second button's requirement is
        // met.
        PlayerManager.keyItems.AddKeyItem(new KeyItemInst { keyItemId = (int)KeyItemTypes.MediumPouch });
        Button(0, (cover, button, back) => cover.SetContent((int)KeyItemTypes.MonsterGuide, button, () => { }, null, back, 0));
        Button(1, (cover, button, back) => cover.SetContent((int)KeyItemTypes.MediumPouch, button, () => { }, null, back, 0));
        Button(2, (cover, button, back) => cover.SetLevelContent(12, button, () => { }, null, back, 0));
    }

    void Button(int row, Action<CmpKeyItemRequired, OrvButton, UIWidget> cover)
    {
        var made = new SceneObject("Button", Board);
        var back = made.Add<UISprite>();
        (back.Sprite, back.Type, back.Size) = ("button_small_green", UISpriteType.Sliced, new Vector2(140, 40));
        // Rows are 60 apart around the centre: 80, 20 and -40.
        made.Transform.LocalPosition = new Vector3(0, 80 - row * 60, 0);
        cover(CmpKeyItemRequired.Spawn(made.Transform), made.Add<OrvButton>(), back);
    }
}
