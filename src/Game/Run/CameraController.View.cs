namespace Emberway;

/// <summary>What the player sees of the world, and how it climbs with the hero. It never comes down by itself.</summary>
public sealed partial class CameraController
{
    const float FocusHeight = 0.8f;

    static readonly Vector3 homePosition = new(0, 0, -10);

    public static Camera? mainCam;
    public static Transform? camTransform;

    /// <summary>The view in world units, refreshed once a step: everybody reads it to know what is on the screen.</summary>
    public static Bounds worldBounds;

    public static CameraState state;
    public static float speedMod = 1;

    public static Vector3 Max => worldBounds.Max;

    public static Vector3 Min => worldBounds.Min;

    protected override void OnEnable()
    {
        mainCam = Object.Get<Camera>();
        camTransform = Transform;
        RefreshBounds();
    }

    protected override void OnDestroy()
    {
        if (camTransform == Transform)
            (mainCam, camTransform, worldBounds) = (null, null, default);
    }

    public static void RefreshBounds()
    {
        if (mainCam.Exists())
            worldBounds = Bounds.FromMinMax(new Vector3(mainCam.View.Min, 0), new Vector3(mainCam.View.Max, 0));
    }

    public static void Reset()
    {
        if (camTransform.Exists())
            camTransform.Position = homePosition;
        speedMod = 100;
        state = CameraState.FollowPlayer;
        RefreshBounds();
    }

    public static void Tick(float dt)
    {
        RefreshBounds();
        var player = Game.player;
        if (!player.Exists() || !camTransform.Exists())
            return;
        switch (state)
        {
            case CameraState.FollowPlayer: FollowPlayer(Game.Def.followDist, dt); break;
            case CameraState.FollowPlayerCenter: FollowPlayer(Game.Def.followCenterDist, dt); break;
            case CameraState.FocusToPlayer: MoveTo(player.Position + new Vector2(0, FocusHeight), dt); break;
        }
    }

    public static void FollowPlayer(float followDist, float dt)
    {
        var player = Game.player;
        var target = new Vector2(player.CenterLanePosition.X, player.Position.Y + followDist);
        if (camTransform!.Position.Y < target.Y)
            MoveTo(target, dt);
    }

    public static void MoveTo(Vector2 target, float dt)
    {
        var from = camTransform!.Position;
        var way = new Vector3(from.X + (target.X - from.X) * Game.Def.xSmoothingMod, target.Y, from.Z) - from;
        var reach = Player.maxPlayerSpeed * 2 * speedMod * dt;
        camTransform.Position = way.Length() <= reach ? from + way : from + Vector3.Normalize(way) * reach;
    }

    public static void SnapToPlayer()
    {
        var player = Game.player;
        camTransform!.Position = new Vector3(player.CenterLanePosition.X, player.Position.Y + Game.Def.followDist, camTransform.Position.Z);
        RefreshBounds();
    }

    public static void PanTo(Vector3 worldPos, Action callback) => Game.StartRunCR(PanToCR(worldPos, callback));

    /// <summary>Until the view's lower edge has come to the place.</summary>
    public static void PanBottomTo(Vector3 worldPos, Action callback) => PanTo(worldPos + new Vector3(0, worldBounds.Extents.Y, 0), callback);

    static IEnumerator PanToCR(Vector3 worldPos, Action callback)
    {
        var from = camTransform!.Position;
        var to = worldPos with { Z = from.Z };
        for (var elapsed = 0f; elapsed < Game.Def.cameraPanSpeed;)
        {
            elapsed += Game.dt;
            camTransform.Position = Vector3.Lerp(from, to, Game.Def.panCurve.Evaluate(elapsed / Game.Def.cameraPanSpeed));
            yield return null;
        }
        callback();
    }
}
