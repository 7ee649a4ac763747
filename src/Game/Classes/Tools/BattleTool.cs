namespace Emberway;

/// <summary>The one tool that the hero has with him in a run.</summary>
public sealed partial class BattleTool
{
    /// <summary>Things of the road that a hammer sets off, each once.</summary>
    public readonly List<CircleCollisionObj> additionalCollisionChecks = [];

    Player _player = null!;
    public ToolInst? toolInst;
    CmpHudButton? _hudButton;

    public event Action? onBattleToolUse;

    public void Init(Player player, ToolInst? tool)
    {
        (_player, toolInst) = (player, tool);
        _currentCooldown = 0;
    }

    public BattleToolType currentType => (BattleToolType)(toolInst?.toolDefId ?? (int)BattleToolType.None);

    public int Level => toolInst is null ? 1 : _player.ClampedPowerLevelVal(toolInst.level);

    T? GetMod<T>() where T : ToolModDef => toolInst is null ? null : DefManager.GetToolModDef<T>(toolInst.equippedModDefId);

    public string GetIconSpriteName() => toolInst?.GetIconSpriteName() ?? "";

    public void SetHudButton(CmpHudButton? button) => _hudButton = button;
}
