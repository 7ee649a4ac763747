namespace Emberway;

public sealed partial class Game
{
    /// <summary>Puts up the sign of a choice; whoever carves the signs says how.</summary>
    public static Func<NodeComponent, Vector2, SceneObject?>? SignMaker { get; set; }

    public static SceneObject? CreateAreaSign(SplitAreaChoiceNC component, Vector2 position) => SignMaker?.Invoke(component, position);

    public static SceneObject? CreateGameModeChoiceSign(GameModeChoiceNC component, Vector2 position) => SignMaker?.Invoke(component, position);
}
