namespace Emberway;

/// <summary>Signs of what may be played beside the road.</summary>
public sealed class GameModeChoiceSignDefs : OrvData
{
    /// <summary>The template that all of them are made from.</summary>
    public GameModeChoiceSign? signTemplate;

    public GameModeChoiceSignDef[] data = [];

    Dictionary<GameModeChoiceSignType, GameModeChoiceSignDef> table = [];

    public static Dictionary<GameModeChoiceSignType, GameModeChoiceSignDef> defs => Game.Def.gameModeChoiceSignDefs.table;

    protected override void OnEnable() => table = data.FirstBy(def => def.signType);
}
