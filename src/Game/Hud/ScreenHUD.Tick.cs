namespace Emberway;

/// <summary>What changes at every step.</summary>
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
        UpdateAdReviveTimer();
        cmpGameModeChoice?.Tick(dt);
        DEBUG_RefreshDebugUi();
        // Before the next tap can begin another swing.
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
