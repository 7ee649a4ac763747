/*
 * Shows combo charge as a fill with marks between the phases, and releases the combo on a tap.
 * Spawn makes the marks and Init places them, so both must run before UpdateBars, which reads
 * them. UpdateBars only stores the new fill, and Tick puts it on the sprite. After a tap the bars
 * are set again from the hero's own charge ratio.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>The button for combo attacks. It fills with every hit; a tap releases the phases that are full.</summary>
public sealed class CmpComboAttackButton : OrvCmp
{
    public const string CMP_NAME = "CmpComboAttackButton";
    const float MarkX = -11.5f;

    public UISprite CmpComboAttackButton_UISprite = null!;
    OrvButton CmpComboAttackButton_OrvButton = null!;
    Transform Icon_T = null!;
    UISprite ComboIcon_UISprite = null!;
    UISprite Fill_UISprite = null!;
    UISprite FillAnimated_UISprite = null!;

    SegmentMarks? marks;
    float goalFill;

    public OrvButton Button => CmpComboAttackButton_OrvButton;

    static Player Hero => Game.player;

    public static CmpComboAttackButton Spawn(Transform parent)
    {
        var made = UIComponents.ObjFromTemplate<CmpComboAttackButton>(CMP_NAME, parent)!;
        // Destroy returns the button to a pool, so a reused one may already have its marks and
        // keeps them.
        made.marks ??= new SegmentMarks(made.transform, -90);
        made.Icon_T.Object.SetActive(false);
        return made;
    }

    public void Init(ComboAttack comboAttack, ComboAttackDef? def)
    {
        ComboIcon_UISprite.Sprite = $"Combo/weapon_type_combo_{(int)(Hero.WeaponInst?.GearDef.subtype ?? 0)}";
        var height = Fill_UISprite.Height;
        // Only the phases that the combo attack has reached in its total count get marks, and no
        // definition gives none. The ratio runs from the bottom edge to the top one around a
        // centre of 0: with a height of 100, a ratio of 0.25 gives y = -25.
        marks!.Set(def?.phases.Take(comboAttack.totalPhases).Select(phase => (float)phase.hits).ToArray() ?? [], ratio => new Vector2(
            MarkX,
            ratio * height - height / 2
        ));
        CmpComboAttackButton_OrvButton.Subscribe(ReleaseCombo, SoundFXType.None);
        UpdateBars(0, 0);
    }

    /// <param name="amount">The number of hits so far as a part of those that all phases need, 0 to 1.</param>
    public void UpdateBars(int phaseIndex, float amount)
    {
        goalFill = amount;
        var full = amount >= 1;
        FillAnimated_UISprite.FillAmount = full ? 1 : marks!.Banked(phaseIndex);
        // The icon pops only when it changes between shown and hidden, not on each hit that leaves
        // it as it was.
        if (Icon_T.Object.ActiveSelf == full)
            return;
        Icon_T.Object.SetActive(full);
        TweenRoutines.Pop(Icon_T);
    }

    public void Tick(float dt) => Fill_UISprite.FillAmount = goalFill;

    void ReleaseCombo()
    {
        // A dead, sleeping or stunned hero ignores the tap without even the negative sound.
        if (!Hero.IsAlive() || Hero.isSleepingOrStunned)
            return;
        var released = Hero.comboAttack.ReleaseCombo();
        Audio.PlaySound(SoundOf(released, Hero.WeaponInst));
        if (released)
            TweenRoutines.Pop(transform);
        UpdateBars(0, Hero.comboAttack.chargeRatio);
    }

    /// <summary>
    /// A failed release is decided first, whatever the weapon; a success without a weapon gets the
    /// plain click, and subtypes not listed stay silent.
    /// </summary>
    static SoundFXType SoundOf(bool released, GearInstance? weapon) =>
        !released
            ? SoundFXType.UiClickNegative
            : weapon?.GearDef.subtype switch
            {
                null => SoundFXType.UiClick,
                GearSubtype.Sword => SoundFXType.BattleComboSword,
                GearSubtype.Staff => SoundFXType.BattleComboStaff,
                GearSubtype.Dagger => SoundFXType.BattleComboDagger,
                _ => SoundFXType.None,
            };

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
