using Emberway.Engine;

namespace Emberway;

public static partial class ActorFactory
{
    public static Player CreatePlayer()
    {
        var template = Game.LoadRes<SceneObject>(Game.Def.playerPrefab) ?? throw new ContentException("tuning/GameDef.json", 0, "the hero has no template");
        return Scene.Instantiate(template).Get<Player>()!;
    }
}
