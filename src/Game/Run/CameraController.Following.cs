using Emberway.Utils;

namespace Emberway;

/// <summary>Going along with the hero, or to a place. It glides by fractions of a pixel; only a shake jumps by whole ones.</summary>
public sealed partial class CameraController
{
    const float FocusHeight = 0.8f;

    /// <summary>How much faster than the hero it may move, in double speeds of the hero's.</summary>
    public static float speedMod = 1;

    /// <summary>Only upwards: when the hero is knocked back, the camera waits.</summary>
    public static void FollowPlayer(float followDist, float dt)
    {
        var target = BeyondPlayer(followDist);
        if (camTransform!.Position.Y < target.Y)
            MoveTo(target, dt);
    }

    static Vector2 BeyondPlayer(float distance) => new(Game.player.CenterLanePosition.X, Game.player.Position.Y + distance);

    public static void MoveTo(Vector2 target, float dt)
    {
        var from = camTransform!.Position.Vec2();
        var way = new Vector2((target.X - from.X) * Game.Def.xSmoothingMod, target.Y - from.Y);
        var reach = Player.maxPlayerSpeed * 2 * speedMod * dt;
        var length = way.Length();
        Place(length <= reach ? from + way : from + way / length * reach);
    }

    /// <summary>At once to where it would come to rest.</summary>
    public static void SnapToPlayer() =>
        InstantMove(new Vector3(BeyondPlayer(state == CameraState.FollowPlayerCenter ? Game.Def.followCenterDist : Game.Def.followDist), 0));

    public static void InstantMove(Vector3 position)
    {
        Place(position.Vec2());
        RefreshBounds();
    }

    public static void PanTo(Vector3 worldPos, Action? callback) => Game.StartRunCR(PanToCR(worldPos.Vec2(), callback));

    /// <summary>Until the view's lower edge has come to the place.</summary>
    public static void PanBottomTo(Vector3 worldPos, Action? callback) => PanTo(worldPos.ModY(worldBounds.Extents.Y), callback);

    static IEnumerator PanToCR(Vector2 goal, Action? callback)
    {
        yield return TweenRoutines.Move(
            place => Place(place.Vec2()),
            new Vector3(currentPosition, 0),
            new Vector3(goal, 0),
            Game.Def.cameraPanSpeed,
            Game.Def.panCurve
        );
        callback?.Invoke();
    }
}
