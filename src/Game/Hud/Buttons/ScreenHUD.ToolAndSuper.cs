namespace Emberway;

/// <summary>The buttons for the hero's tool and super form, one above the other on the right.</summary>
public sealed partial class ScreenHUD
{
    /// <summary>The least shaded part of the super button while the form is charging. A thinner shade can't be seen over the icon.</summary>
    const float LeastShade = 0.25f;

    Transform OffHand_T = null!;

    CmpHudButton toolButton = null!;
    CmpHudButton superButton = null!;

    bool HasTool => _player.battleTool is { toolInst: not null };

    void MakeToolAndSuper()
    {
        toolButton = CmpHudButton.Spawn(OffHand_T);
        superButton = CmpHudButton.Spawn(Special_UIWidget.Transform);
        toolButton.Bind(ToolButtonClicked);
        superButton.Bind(SuperButtonClicked);
    }

    /// <summary>Called when the hero has another tool.</summary>
    public void InitToolButton()
    {
        toolButton.ResetState(false);
        toolButton.gameObject.SetActive(HasTool);
        _player.battleTool?.SetHudButton(toolButton);
    }

    /// <summary>Called when the hero has learnt the super form.</summary>
    public void InitSuperButton()
    {
        superButton.ResetState(false);
        superButton.gameObject.SetActive(_player.superAbility is not null);
        _player.SetButtonForSuper(superButton);
        if (_player.CanUseSuper())
            superButton.PlaySuperReadyLoop();
    }

    void RefreshToolUI()
    {
        if (!HasTool)
            return;
        var tool = _player.battleTool!;
        var rest = tool.GetCooldownPercent();
        toolButton.Show(tool.GetIconSpriteName(), rest, tool.SecondsLeft, rest <= 0, false);
    }

    void RefreshSuperUI()
    {
        if (_player.superAbility is null)
            return;
        var ready = _player.CanUseSuper();
        var missing = 1 - _player.GetSuperChargePercent();
        if (!ready && _player.IsSuperNotActive())
            missing = MathF.Max(missing, LeastShade);
        superButton.Show(_player.GetSuperIconName(), missing, 0, ready, false);
    }

    public void ToolButtonClicked()
    {
        if (_player.CantUseTool())
        {
            if (_player.IsToolReady)
                PressAfterSwing(ToolButtonClicked);
            else
                Audio.PlaySound(SoundFXType.UiClickNegative);
            return;
        }
        _player.battleTool!.Use();
        Game.currentStats!.sessionStats.toolUseCount++;
        SkipLesson(SeenFlag.firstTool);
    }

    public void SuperButtonClicked()
    {
        if (!CanAct || !_player.CanUseSuper() || !_player.IsSuperNotActive())
        {
            Audio.PlaySound(SoundFXType.UiClickNegative);
            return;
        }
        _player.ActivateSuper();
        Game.currentStats!.sessionStats.superUseCount++;
        SkipLesson(SeenFlag.firstSuper);
    }
}
