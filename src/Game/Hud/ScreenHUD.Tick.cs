namespace Emberway;

/// <summary>Everything that the HUD updates every step.</summary>
public sealed partial class ScreenHUD
{
    public override void Tick(float dt)
    {
        base.Tick(dt);
        RefreshTop();
        ShowAutoMode();
        TickGlow(dt);
        TickLootNotices(dt);
        TickShoutouts(dt);
        RefreshUI(dt);
        RefreshSpecialAttackBar();
        comboAttackButton.UpdateBars(_player.comboAttack.curIndex, _player.comboAttack.chargeRatio);
        comboAttackButton.Tick(dt);
        healButton.Tick(dt);
        TickPathArrows();
        // The speaker's face covers the lower items; the corner of an upper one would look out behind it.
        ItemGrid_UIWidget.Alpha = UI.IsPopupActive(UISubType.PopupDialog) ? 0 : 1;
        // A tip has its own hand, and only one should point at something.
        Hints_UIWidget.Alpha = UI.IsPopupActive(UISubType.PopupTip) ? 0 : 1;
        UpdateAdReviveTimer();
        if (AwaitsChoice)
            reviveChoices.Tick(dt, ready: SkipButton_OrvButton.clickCallback is not null);
        cmpGameModeChoice?.Tick(dt);
        DEBUG_RefreshDebugUi();
        // Must run before the input, since the next tap can start another swing.
        TickWaitingPress(dt);
        GameInput.Update(dt);
    }

    public void RefreshUI(float dt)
    {
        RefershAbilitiesUI(dt);
        RefreshHealthBar(dt);
        RefreshItemsUI();
        RefreshCharacterLevel();
        UpdateStatusEffects(dt);
        RefreshDistance();
        RefreshBossBar();
    }
}
