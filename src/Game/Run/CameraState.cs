namespace Emberway;

public enum CameraState
{
    FollowPlayer = 0,
    StayStill = 1,
    FocusToPlayer = 2,
    FollowPlayerCenter = 3,
    PlayerFishing = 4,
    DraggablePan = 5,
}
