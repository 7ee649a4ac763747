using Emberway.Utils;
using Math = System.Math;

namespace Emberway;

/// <summary>A perk for all classes: what is still needed for it, and a switch once it is owned. Only a limited number can be active.</summary>
public sealed class CmpPlayerPerk : OrvCmp
{
    public const string CMP_NAME = "CmpPlayerPerk";

    const float FlashTime = 0.1f;

    OrvButton CmpPlayerPerk_OrvButton = null!;
    UISprite CmpPlayerPerk_UISprite = null!;
    Transform ActivateButtonOnIcon_T = null!;
    UISprite icon_UISprite = null!;
    UISprite activeIcon_UISprite = null!;
    Transform GreyEmber_T = null!;
    UISprite Flash_UISprite = null!;
    UISprite ProgressFill_UISprite = null!;
    Transform new_Icon_T = null!;
    UILabel Title_UILabel = null!;
    OrvLabel Title_OrvLabel = null!;
    UILabel Desc_UILabel = null!;
    UILabel ProgressVal_UILabel = null!;
    Transform ProgressContainer_T = null!;
    Transform InfoLabelContainer_T = null!;
    CmpInfoLabel? _infoLabel;

    public OrvButton ActivateButton_OrvButton = null!;
    public int index;
    public Action? perkChangedCallback;
    public Action? perksMaxedCallback;
    public PlayerPerkDef perkDef = null!;
    public PlayerPerkInst? perkInst;

    public static CmpPlayerPerk Spawn(Transform parent)
    {
        var row = UIComponents.ObjFromTemplate<CmpPlayerPerk>(CMP_NAME, parent)!;
        row._infoLabel ??= CmpInfoLabel.Spawn(row.InfoLabelContainer_T);
        row.CmpPlayerPerk_OrvButton.Subscribe(row.TellHowToEarn);
        row.Flash_UISprite.Alpha = 0;
        return row;
    }

    public static void Populate(List<CmpPlayerPerk> list, Transform parent, int count, Action? perkChangedCallback, Action? perksMaxedCallback)
    {
        for (var i = 0; i < count; i++)
        {
            var row = Spawn(parent);
            row.transform.SiblingIndex = row.index = i;
            (row.perkChangedCallback, row.perksMaxedCallback) = (perkChangedCallback, perksMaxedCallback);
            list.Add(row);
        }
    }

    public void SetContent(PlayerPerkDef shown)
    {
        perkDef = shown;
        Refresh();
    }

    public void Refresh()
    {
        perkInst = PlayerManager.GetPlayerPerkInstance(perkDef.id);
        var owned = perkInst is not null;
        var active = perkInst is { active: true };
        CmpPlayerPerk_UISprite.Sprite = "frame_achievement";
        Title_UILabel.Text = perkDef.LocalizedName;
        Title_OrvLabel.Color = active ? UILabelColorType.RarityRare : UILabelColorType.White;
        GreyEmber_T.SetActive(owned);
        ActivateButton_OrvButton.Object.SetActive(owned);
        ProgressContainer_T.SetActive(!owned);
        ActivateButtonOnIcon_T.SetActive(active);
        icon_UISprite.Object.SetActive(!active);
        icon_UISprite.Sprite = owned ? perkDef.Icon : "";
        activeIcon_UISprite.Object.SetActive(active);
        activeIcon_UISprite.Sprite = perkDef.Icon;
        var progress = Math.Clamp((float)((double)PlayerStatManager.GetStatValue((int)perkDef.stat) / perkDef.amount), 0, 1);
        ProgressFill_UISprite.FillAmount = progress;
        ProgressVal_UILabel.Text = $"{MathF.Floor(progress * 100)}%";
        Desc_UILabel.Text = owned ? perkDef.LocalizedDesc : Game.TEXT("ui_perk_unearned");
        new_Icon_T.SetActive(perkInst is { isNew: true });
    }

    void TellHowToEarn()
    {
        if (perkInst is null)
            _infoLabel?.ShowInfoLabel(perkDef.LocalizedUnlockDesc);
    }

    /// <summary>Saves at once, because the next run reads it.</summary>
    public void ToggleActive()
    {
        if (perkInst is not { } perk)
            return;
        if (!perk.active && PlayerManager.GetNumberOfActivePerks() >= DefManager.globalPlayerDataFile.maxActivePerkAmount)
        {
            UI.ShowText(Game.TEXT("ui_player_perk_active_limit_reached"), transform.Position, UILabelColorType.Red);
            perksMaxedCallback?.Invoke();
            return;
        }
        perk.active = !perk.active;
        PlayerManager.SavePlayerData(toCloud: false);
        Game.player.OrNone()?.RefreshAttributes();
        if (perk.active)
            Celebrate();
        else
            Audio.PlaySound(SoundFXType.UiFooterSelect);
        Refresh();
        perkChangedCallback?.Invoke();
    }

    void Celebrate()
    {
        Audio.PlaySound(SoundFXType.UiEquipAbility);
        Game.StartCR(FlashCR());
        TweenRoutines.Pop(transform);
    }

    IEnumerator FlashCR()
    {
        yield return TweenRoutines.Fade(Flash_UISprite, 0, 1, FlashTime);
        yield return TweenRoutines.Fade(Flash_UISprite, 1, 0, FlashTime);
    }

    public void SetNotNew()
    {
        if (perkInst is not { } perk)
            return;
        perk.isNew = false;
        new_Icon_T.SetActive(false);
        ScreenGame.instance.OrNone()?.CheckForNewNotifications();
    }

    public override void Destroy()
    {
        base.Destroy();
        _infoLabel?.Destroy();
        _infoLabel = null;
        (perkChangedCallback, perksMaxedCallback) = (null, null);
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
