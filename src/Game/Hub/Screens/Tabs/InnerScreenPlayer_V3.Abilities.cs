namespace Emberway;

/// <summary>What he can do: three abilities, his skills and his relics.</summary>
public sealed partial class InnerScreenPlayer_V3
{
    OrvButton Ability1Button_OrvButton = null!;
    OrvButton Ability2Button_OrvButton = null!;
    OrvButton Ability3Button_OrvButton = null!;
    UISprite Ability1Button_UISprite = null!;
    UISprite Ability2Button_UISprite = null!;
    UISprite Ability3Button_UISprite = null!;
    UISprite Ability1Icon_UISprite = null!;
    UISprite Ability2Icon_UISprite = null!;
    UISprite Ability3Icon_UISprite = null!;
    Transform Ability1Notif_T = null!;
    Transform Ability2Notif_T = null!;
    Transform Ability3Notif_T = null!;
    OrvButton SkillButton_OrvButton = null!;
    UISprite SkillButton_UISprite = null!;
    OrvLabel SkillLabel_OrvLabel = null!;
    UIOrvAnimator SkillIcon_UIOrvAnimator = null!;
    Transform SkillNotif_T = null!;
    OrvButton RelicButton_OrvButton = null!;
    UISprite RelicButton_UISprite = null!;
    OrvLabel RelicLabel_OrvLabel = null!;
    UIOrvAnimator RelicIcon_UIOrvAnimator = null!;
    Transform RelicNotif_T = null!;

    public void RefreshAbilitySlots()
    {
        RefreshAbilitySlot(InSlot(0), Ability1Button_UISprite, Ability1Icon_UISprite, Ability1Notif_T);
        RefreshAbilitySlot(InSlot(1), Ability2Button_UISprite, Ability2Icon_UISprite, Ability2Notif_T);
        RefreshAbilitySlot(InSlot(2), Ability3Button_UISprite, Ability3Icon_UISprite, Ability3Notif_T);
    }

    static int InSlot(int index) => (int)(PlayerManager.CurrentClassInst?.GetInstanceIdForSlot(EquipSlotType.Ability, index) ?? -1);

    /// <summary>The badges show and go together: any of the abilities may be the new one.</summary>
    public void RefreshAbilitySlot(int abilityId, UISprite buttonSprite, UISprite iconSprite, Transform notif)
    {
        buttonSprite.Sprite = ButtonSprite(IsUpgradable(abilityId));
        iconSprite.Sprite = DefManager.GetAbilityDef(abilityId)?.IconSpriteName ?? "Abilities/ability_icon_empty";
        notif.SetActive(PlayerManager.CurrentClassInst is { } hero && (hero.HasNewAbilities() || hero.HasNewEnchantmentUnlocks()));
    }

    static bool IsUpgradable(int abilityId) =>
        PlayerManager.CurrentClassInst?.GetAbilityInstance(abilityId) is { MaxLevel: false } owned && PlayerManager.Gold >= owned.UpgradeCost;

    public void RefreshSkillButton()
    {
        var hero = PlayerManager.CurrentClassInst;
        var hasPoints = hero is { skillPoints: > 0 };
        Animate(SkillIcon_UIOrvAnimator, hasPoints);
        SkillLabel_OrvLabel.Stroke = Stroke(hasPoints);
        SkillButton_UISprite.Sprite = ButtonSprite(hasPoints);
        SkillNotif_T.SetActive(hero?.HasNewSkills() == true);
    }

    public void RefreshRelicButton()
    {
        var fresh = PlayerManager.CurrentClassInst?.HasNewRelics() == true;
        Animate(RelicIcon_UIOrvAnimator, fresh);
        RelicLabel_OrvLabel.Stroke = Stroke(fresh);
        RelicButton_UISprite.Sprite = ButtonSprite(fresh);
        RelicNotif_T.SetActive(fresh);
    }

    static void Animate(UIOrvAnimator icon, bool on)
    {
        if (on)
            icon.Play();
        else
            icon.Stop();
    }
}
