using Emberway.Utils;

namespace Emberway;

/// <summary>The actions of the buttons, which automatic play triggers too.</summary>
public sealed partial class ScreenHUD
{
    /// <summary>How long a tap waits for the end of a swing, in seconds, so that steady tapping leaves no gap between two swings.</summary>
    const float Patience = 1;

    Action? waitingPress;
    float patienceLeft;

    bool CanAct => Game.playerCanUseInput && !Game.IsPaused() && !_player.isSleepingOrStunned && _player.IsAlive();

    public void AbilityButtonClicked(int index)
    {
        var button = abilityButtons[index];
        if (button.ability is not { } ability || !CanAct || _player.IsAbilityInCastMode() && !ability.IsInCastMode() || _player.IsUsingAbility())
        {
            Audio.PlaySound(SoundFXType.UiClickNegative);
        }
        else if (ability.IsInCastMode())
        {
            ability.ExitCastMode();
        }
        else if (!ability.CanUse())
        {
            Audio.PlaySound(SoundFXType.UiClickNegative);
        }
        else if (!_player.CanCancelAnimation("ability"))
        {
            PressAfterSwing(() => AbilityButtonClicked(index));
        }
        else if (ability.IsTargetable())
        {
            ability.EnterCastMode();
            SkipLesson(SeenFlag.firstCast);
        }
        else
        {
            ability.Use(false);
            Game.currentStats?.sessionStats.CountAbility(index);
            button.PlayButtonFlashEffect();
            SkipLesson(SeenFlag.firstCast);
        }
    }

    /// <summary>Automatic play drinks from the red flask as a player would.</summary>
    public void DrinkFlask()
    {
        if (healButton.CanHeal)
            healButton.Button.RunButtonCode();
    }

    void PressAfterSwing(Action press) => (waitingPress, patienceLeft) = (press, Patience);

    void TickWaitingPress(float dt)
    {
        if (waitingPress is not { } press || Game.IsPaused())
            return;
        patienceLeft -= dt;
        var tooLate = patienceLeft <= 0 || !CanAct;
        if (!tooLate && !_player.CanCancelAnimation("button"))
            return;
        waitingPress = null;
        if (!tooLate)
            press();
    }

    public void ItemButtonClick(int index)
    {
        var button = itemButtons[index];
        if (button.battleItem is not { } item || !CanAct || _player.IsBattleItemInCastMode() && !item.IsInCastMode())
            return;
        if (item.IsInCastMode())
        {
            item.ExitCastMode();
            return;
        }
        if (!item.CanUse())
            return;
        SkipLesson(SeenFlag.firstItem);
        if (item.IsTargetable())
        {
            item.EnterCastMode();
            return;
        }
        item.UseItem(false);
        Game.currentStats?.sessionStats.CountItem(index);
        button.PlayButtonFlashEffect();
    }

    IEnumerable<CmpHudButton> HeroButtons => abilityButtons.Concat(itemButtons);

    /// <summary>Removes the webs from all buttons.</summary>
    public void DeWebButtons()
    {
        foreach (var button in HeroButtons.Where(button => button.webTapsLeft > 0))
            button.EndWebButton();
        WebBroken();
    }

    /// <summary>Removes the status effect together with the last web.</summary>
    public void WebBroken()
    {
        if (HeroButtons.All(button => button.webTapsLeft == 0))
            _player.RemoveStatusEffectType(StatusEffectType.Web);
    }

    public void PlayItemsCooldownReduceEffect()
    {
        foreach (var button in itemButtons)
            button.PlayCooldownReduceEffect();
    }

    public void PlayToolCooldownReduceEffect() => toolButton.PlayCooldownReduceEffect();

    void RefreshSpecialAttackBar()
    {
        var special = _player.specialAttack;
        if (specialAttackBar.showing != special.inAction)
        {
            specialAttackBar.showing = special.inAction;
            Game.StartCR(TweenRoutines.Fade(SpecialAttack_UIWidget, special.inAction ? 0 : 1, special.inAction ? 1 : 0, 0.1f));
        }
        if (special.inAction)
            specialAttackBar.UpdateBars(special.currentPhaseIndex, special.ChargeRatio);
    }
}
