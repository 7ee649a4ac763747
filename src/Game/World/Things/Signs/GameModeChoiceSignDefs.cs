namespace Emberway;

/// <summary>The signs of the side modes beside the road.</summary>
public sealed class GameModeChoiceSignDefs : OrvData
{
    /// <summary>The template of all these signs.</summary>
    public GameModeChoiceSign? signTemplate;

    public GameModeChoiceSignDef[] data = [];

    Dictionary<GameModeChoiceSignType, GameModeChoiceSignDef> table = [];

    public static GameModeChoiceSignDef? GetDef(GameModeChoiceSignType type) => Game.Def.gameModeChoiceSignDefs.table.GetValueOrDefault(type);

    protected override void OnEnable() => table = data.FirstBy(def => def.signType);
}
