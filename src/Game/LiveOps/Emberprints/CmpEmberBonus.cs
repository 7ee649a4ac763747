/*
 * Shows one bonus as a pooled card. Spawn makes the card from its template, and SetContent must
 * fill it before ShowEffect plays, because it binds the flash to the frame and stores the place
 * that ShowEffect uses. Destroy clears the flash and hands the card back to the pool under the
 * name it was spawned with.
 */
namespace Emberway;

/// <summary>A card for a bonus from an emberprint, with its icon, duration and description.</summary>
public sealed class CmpEmberBonus : OrvCmp
{
    const string CMP_NAME = "CmpEmberBonus";
    const int Fireworks = 12;

    UIWidget CmpEmberBonus_UIWidget = null!;
    UILabel Duration_UILabel = null!;
    UILabel Desc_UILabel = null!;
    UISprite ItemFrame_UISprite = null!;
    UISprite FrameGlow_UISprite = null!;
    UISprite ItemIcon_UISprite = null!;

    readonly OrvSprite flash = new();
    int index;

    public EmberBonusDef currentBonus = null!;

    public static CmpEmberBonus Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpEmberBonus>(CMP_NAME, parent)!;

    public void SetContent(EmberBonusDef bonus, int place)
    {
        (currentBonus, index) = (bonus, place);
        flash.Init(ItemFrame_UISprite);
        FrameGlow_UISprite.Object.SetActive(false);
        // A looping bonus shows its name, since it is applied without an end; the others show
        // their seconds, so a duration of 8 replaces {TIME} with 8.
        Duration_UILabel.Text = bonus.isLooping
            ? Game.TEXT($"ember_bonus_name_{bonus.id}")
            : $"{Game.TEXT("ui_common_seconds").Replace("{TIME}", $"{bonus.statusEffect.duration}")} {Game.TEXT("ui_common_duration")}";
        // An effect without a definition gets an empty description instead of a text lookup.
        Desc_UILabel.Text = DefManager.GetStatusEffect(bonus.statusEffect.type) is null ? "" : Game.TEXT($"ember_bonus_desc_{bonus.id}");
        ItemIcon_UISprite.Sprite = bonus.iconString;
        ItemFrame_UISprite.Sprite = bonus.rarity.GetRarityFrameName();
    }

    /// <param name="unlocked">True when the hero has just received the bonus.</param>
    public void ShowEffect(bool unlocked)
    {
        flash.Highlight(Game.Def.onShowHighlight);
        FrameGlow_UISprite.Object.SetActive(unlocked);
        if (!unlocked)
            return;
        // Places 0 and 2 pass true and place 1 passes false, so neighbouring cards differ.
        UI.ShowFireworkLine(CmpEmberBonus_UIWidget, Fireworks, 0, index % 2 == 0);
        CmpUIAnim.ShowStarBurst(ItemFrame_UISprite.Transform.Position.Vec2(), ItemFrame_UISprite.Transform);
    }

    public override void Destroy()
    {
        base.Destroy();
        flash.Clear();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
