namespace Emberway;

/// <summary>The one tool that the hero has with him in a run.</summary>
public partial class BattleTool
{
    Player? _player;
    public ToolInst? toolInst;
    public ToolModDef? toolModDef;
    float _currentCooldown;

    public void Init(Player player, ToolInst? tool, ToolModDef? modification)
    {
        (_player, toolInst, toolModDef) = (player, tool, modification);
        _currentCooldown = 0;
    }

    public void Tick(float dt)
    {
        if (_currentCooldown > 0)
            ReduceCooldown(dt);
    }

    public void ReduceCooldown(float amount) =>
        _currentCooldown = MathF.Max(_currentCooldown - (1 + (_player?.GetAttributeValue(Attrib.ToolCooldownSpeed) ?? 0) / 100) * amount, 0);

    public void ReduceCooldownByPercent(float fraction) => ReduceCooldown((toolModDef?.cooldown ?? 0) * fraction);

    public float GetCooldownPercent() => toolModDef is { cooldown: > 0 and var whole } ? _currentCooldown / whole : 0;
}
