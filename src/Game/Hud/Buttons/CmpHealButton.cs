/*
 * Lets the hero drink a health potion and then blocks the button until the cooldown ends or, after
 * the last potion, until another is picked up. Init works out the healing and cooldown and must
 * run before Tick or a tap, since it supplies the hero. The button switches between two states,
 * ready and resting, each with its own tap callback and sprite. Tick leads from rest back to
 * ready, but an empty button comes back only through PickedUpHealthPotion, which runs Init again.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>The button for health potions, with its own cooldown.</summary>
public sealed class CmpHealButton : OrvCmp
{
    public const string CMP_NAME = "CmpHealButton";

    public UIWidget CmpHealButton_UIWidget = null!;
    UISprite Button_UISprite = null!;
    OrvButton Button_OrvButton = null!;
    OrvLabel Label_OrvLabel = null!;
    OrvLabel CooldownLabel_OrvLabel = null!;
    UISprite Cooldown_UISprite = null!;

    Player p = null!;

    /// <summary>The potion's healing and cooldown before the hero's attributes are applied.</summary>
    float baseHeal;
    float baseCoolDown;

    /// <summary>0 means ready.</summary>
    float curCooldown;
    float coolDown;
    float healAmount;
    /// <summary>
    /// Tells a button that rests for lack of potions from one on cooldown, as curCooldown is 0 in
    /// the first case.
    /// </summary>
    bool noPotions;

    public static CmpHealButton Spawn(Transform parent)
    {
        var made = UIComponents.ObjFromTemplate<CmpHealButton>(CMP_NAME, parent)!;
        made.Button_OrvButton.alternateBulgeTransform = made.transform;
        return made;
    }

    public void Init(Player hero, float heal, float rest)
    {
        (p, baseHeal, baseCoolDown) = (hero, heal, rest);
        // The power attribute is a fraction on top of 1, so 0.5 turns a heal of 100 into 150. The
        // result stays fixed until the next Init, even if the attribute changes meanwhile.
        healAmount = (hero.GetAttributeValue(Attrib.PotionPower) + 1) * heal;
        // The cooldown attribute is subtracted as an amount, not as a percentage, so the result
        // can reach zero or less; HealClicked handles that case.
        coolDown = rest - hero.GetAttributeValue(Attrib.PotionCooldown);
        curCooldown = 0;
        noPotions = PlayerManager.NumHealthPotions == 0;
        // The ready state is set first and BeEmpty then overrides the callback, sprite and
        // overlay, so this order matters when there are no potions.
        BeReady();
        RefreshAmountLabel();
        if (noPotions)
            BeEmpty();
    }

    void BeReady()
    {
        Button_OrvButton.Subscribe(HealClicked, SoundFXType.None);
        Cooldown_UISprite.Object.SetActive(false);
        CooldownLabel_OrvLabel.label.Text = "";
        Button_UISprite.Sprite = "hud_slot";
    }

    /// <summary>
    /// Leaves curCooldown at 0, so Tick returns early and never makes an empty button ready.
    /// </summary>
    void BeEmpty()
    {
        Cooldown_UISprite.FillAmount = 1;
        Rest();
    }

    void Rest()
    {
        Cooldown_UISprite.Object.SetActive(true);
        Button_UISprite.Sprite = "hud_slot_dim";
        Button_OrvButton.Subscribe(CooldownClicked, SoundFXType.None);
    }

    public void RefreshAmountLabel() => Label_OrvLabel.label.Text = PlayerManager.NumHealthPotions is > 0 and var count ? $"{count}" : "";

    public void Tick(float dt)
    {
        // Pausing the game also stops the cooldown.
        if (curCooldown <= 0 || Game.IsPaused())
            return;
        // Rounded up, so 2.3 seconds show as 3 and the label doesn't read 0 while time is left. It
        // is written before the subtraction, because BeReady may clear it below.
        CooldownLabel_OrvLabel.label.Text = $"{(int)MathF.Ceiling(curCooldown)}";
        curCooldown -= dt;
        if (curCooldown <= 0)
            BeReady();
        else
            Cooldown_UISprite.FillAmount = curCooldown / coolDown;
    }

    public OrvButton Button => Button_OrvButton;

    public bool CanHeal => curCooldown <= 0 && PlayerManager.NumHealthPotions > 0 && p.IsAlive() && !p.isFullHealth && !p.inReviveSequence;

    void HealClicked()
    {
        // A ready button can still refuse, for example at full health; no potion is spent then.
        if (!CanHeal)
        {
            Audio.PlaySound(SoundFXType.UiClickNegative);
            return;
        }
        ScreenHUD.SkipLesson(SeenFlag.firstPotion);
        PlayerManager.UseHealthPotion();
        p.HealHP(healAmount, true);
        // The bonuses come after the healing, which uses the amount from Init, so the effects
        // added here don't raise this potion's own healing.
        GiveBonuses();
        Audio.PlaySound(SoundFXType.UiHealButton);
        RefreshAmountLabel();
        TweenRoutines.Pop(transform);
        noPotions = PlayerManager.NumHealthPotions == 0;
        // The last potion starts no cooldown: the button goes straight to the empty state, and a
        // potion picked up right after makes it ready at once.
        if (noPotions)
        {
            BeEmpty();
            return;
        }
        curCooldown = coolDown;
        // With no cooldown left after the reductions, the button keeps its ready state and can be
        // tapped again immediately.
        if (coolDown <= 0)
            return;
        Cooldown_UISprite.FillAmount = 1;
        Rest();
    }

    static void CooldownClicked() => Audio.PlaySound(SoundFXType.UiClickNegative);

    /// <summary>Picking up a potion when there were none enables the button again, with the same base values as at the start of the run.</summary>
    public void PickedUpHealthPotion()
    {
        // Init would also clear a running cooldown, so it is used only for an empty button;
        // otherwise just the count changes.
        if (noPotions && PlayerManager.NumHealthPotions > 0)
            Init(p, baseHeal, baseCoolDown);
        else
            RefreshAmountLabel();
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }

    // The bonuses that skills and gear add to a potion.

    const float BurstRadius = 1.75f;

    void GiveBonuses()
    {
        if (p.GetSkill(SkillDef.REVITALIZE_DEF_ID)?.level is > 0 and var skill)
            p.AddStatusEffect(new StatusEffect(StatusEffectType.PotionPowerIncrease, p, skill));
        // The pattern also fails when the effect is missing or has no attributes, and then this
        // bonus is skipped.
        if (
            p.GetAttributeValue(Attrib.PotionAttackSpeedBonus) is > 0 and var speed
            && DefManager.GetStatusEffect(StatusEffectType.StaminaBoost) is { attributes: [var first, ..] }
            && first.baseValue > 0
        )
            p.AddStatusEffect(new StatusEffect(StatusEffectType.StaminaBoost, this, (int)(speed / first.baseValue)));
        if (p.GetAttributeValue(Attrib.PotionBurst) is > 0 and var power)
            Burst(power);
    }

    /// <summary>
    /// Deals the attribute's value as damage that ignores defence, with the hero as its source, and
    /// shows the effect at the hero's position.
    /// </summary>
    void Burst(float power)
    {
        Game.DamageMonstersInRadius(
            p.Position,
            new DamageData
            {
                attackType = AttackType.Other,
                amount = power,
                source = p,
                ignoresDefense = true,
                knockBack = true,
                knockbackY = 0.3f,
                minimumRadius = BurstRadius,
                maximumRadius = BurstRadius,
            }
        );
        Game.CreateGenEffect(p.Position, GenEffectType.EmergencyResponse, 2, p.Transform);
    }
}
