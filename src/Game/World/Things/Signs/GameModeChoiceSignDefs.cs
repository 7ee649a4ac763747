namespace Emberway;

/// <summary>Signs of what may be played beside the road.</summary>
public sealed partial class GameModeChoiceSignDefs : OrvData
{
    /// <summary>The template that all of them are made from.</summary>
    public string signTemplate = "";

    public GameModeChoiceSignDef[] data = [];

    public static Dictionary<GameModeChoiceSignType, GameModeChoiceSignDef> defs = [];

    protected override void OnEnable() => defs = data.FirstBy(def => def.signType);
}
