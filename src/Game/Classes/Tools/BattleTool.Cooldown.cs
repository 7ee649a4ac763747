namespace Emberway;

/// <summary>Its rest after a use.</summary>
public sealed partial class BattleTool
{
    /// <summary>Seconds left; 0 is ready.</summary>
    float _currentCooldown;

    public int SecondsLeft => (int)MathF.Ceiling(_currentCooldown);

    int WholeCooldown => toolInst?.ToolDef is { } tool && GetMod<ToolModDef>() is { } mod ? GetModifiedCooldownTime(_player, tool, mod) : 0;

    public static int GetModifiedCooldownTime(Player hero, ToolDef tool, ToolModDef mod) => mod.GetCooldown(GetCooldownDecreaseModifiers(hero, tool));

    /// <summary>Percent. Only what strikes from afar profits.</summary>
    public static float GetCooldownDecreaseModifiers(Player hero, ToolDef tool) =>
        (BattleToolType)tool.id is BattleToolType.Boomerang or BattleToolType.MagicBow or BattleToolType.ArcaneSpellbook or BattleToolType.AncientUrn
            ? hero.GetAttributeValue(Attrib.RangedToolCooldownDecrease)
            : 0;

    public void Tick(float dt)
    {
        if (_currentCooldown > 0)
            ReduceCooldown(dt);
    }

    public void ReduceCooldown(float amount)
    {
        _currentCooldown -= (1 + _player.GetAttributeValue(Attrib.ToolCooldownSpeed) / 100) * amount;
        if (_currentCooldown <= 0)
            CooldownFinished();
    }

    public void ReduceCooldownByPercent(float fraction) => ReduceCooldown(WholeCooldown * fraction);

    void CooldownFinished()
    {
        _currentCooldown = 0;
        _hudButton?.PlayButtonFlashEffect();
    }

    /// <summary>What is left of its rest, 1 to 0.</summary>
    public float GetCooldownPercent() => WholeCooldown is > 0 and var whole ? _currentCooldown / whole : 0;
}
