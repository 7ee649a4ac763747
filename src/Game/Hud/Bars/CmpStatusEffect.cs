namespace Emberway;

/// <summary>The icon of one type of status effect. It blinks faster and faster before the effect ends.</summary>
public sealed class CmpStatusEffect : OrvCmp
{
    const string cmpName = "CmpStatusEffect";
    const float FLASH_DURATION = 2;
    const float START_FREQUENCY = 1;
    const float END_FREQUENCY = 5;

    UISprite CmpStatusEffect_UISprite = null!;
    UILabel amountLabel_UILabel = null!;

    StatusEffect? _statusEffect;

    /// <summary>What is written when a monster gets the effect.</summary>
    public string Word { get; private set; } = "";

    public UISprite icon => CmpStatusEffect_UISprite;

    public UILabel amount => amountLabel_UILabel;

    public static CmpStatusEffect Spawn(Transform parent, string transformName)
    {
        var made = UIComponents.ObjFromTemplate<CmpStatusEffect>(cmpName, parent)!;
        made.gameObject.Name = transformName;
        return made;
    }

    public void SetContent(StatusEffect statusEffect, int count)
    {
        _statusEffect = statusEffect;
        Word = Game.TEXT($"ui_status_effect_{(int)statusEffect.type}");
        icon.Sprite = statusEffect.def.Icon;
        icon.Alpha = amount.Alpha = 1;
        amount.Text = count >= 2 ? $"{count}" : "";
    }

    public void Tick(float dt)
    {
        if (_statusEffect is not { currentDuration: < FLASH_DURATION and var left })
            return;
        var t = (FLASH_DURATION - left) / FLASH_DURATION;
        icon.Alpha = MathF.Abs(MathF.Cos(MathF.Tau * t * float.Lerp(START_FREQUENCY, END_FREQUENCY, t)));
    }

    public override void Destroy()
    {
        base.Destroy();
        _statusEffect = null;
        ObjectPooling.Despawn(this, cmpName);
    }

    /// <summary>Shows one icon for each visible type of effect on the actor, with the longest remaining time and the number of effects.</summary>
    public static void Refill(List<CmpStatusEffect> icons, UIGrid grid, Actor actor)
    {
        UIComponents.CleanupOrvCmpList(icons);
        for (var type = StatusEffectType.Burn; type < StatusEffectType.Count; type++)
        {
            var effects = actor.GetStatusEffectsOfType(type);
            if (effects.Count == 0 || !effects[0].def.showInUi)
                continue;
            var longest = effects.MaxBy(effect => effect.currentDuration)!;
            var icon = Spawn(grid.Transform, $"statusEffect{longest.def.id}");
            icon.SetContent(longest, effects.Count);
            icons.Add(icon);
        }
        grid.Reposition();
    }
}
