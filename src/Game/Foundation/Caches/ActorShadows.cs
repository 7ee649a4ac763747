/*
 * Lends shadow objects from the object pool: GetShadow loads the prefab named after the type and
 * spawns it under that name, and ReturnShadow must get the same type to put it back there.
 */
namespace Emberway;

/// <summary>A pool of the shadows below actors.</summary>
public static class ActorShadows
{
    public static SceneObject GetShadow(ActorShadowType type, Vector3 offset, Transform? parent = null)
    {
        var path = "Prefabs/Shadows/" + type;
        var template = Game.LoadRes<SceneObject>(path) ?? throw new ContentException(path, 0, "there is no such shadow");
        var shadow = ObjectPooling.Spawn(template, type.ToString(), offset, 0, parent);
        shadow.Transform.LocalPosition = offset;
        return shadow;
    }

    public static void ReturnShadow(SceneObject? shadow, ActorShadowType type) => ObjectPooling.Despawn(shadow, type.ToString());
}
