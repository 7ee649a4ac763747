namespace Emberway;

/// <summary>The positions and durations for the nine chests.</summary>
public class ChooseChestVisualDefs : OrvData
{
    public float shadowShowYHeight = 2.9f;
    public float shadowLerpYHeight = 2;
    public float chestStartY = 10.5f;
    public Vector2 topLeftGroundPosition = new(5.5f, 6.6f);
    public Vector2 chestSpacing = new(1.75f, 1.5f);
    public Vector3 heartContentEndOffset = new(0, 1, 0);
    public Vector3 heartContentStartOffset = new(0, 0.2f, 0);
    public Vector3 coinContentEndOffset = new(0, 1, 0);
    public Vector3 bombContentEndOffset = new(0, 0.5f, 0);
    public float contentRevealWaitTime = 1;
    public float contentMoveTime = 1;
    public Curve? contentMoveCurve;
    public Vector3 chestColliderOffset = new(0, 0.5f, 0);
    public float chestColliderRadius = 0.6f;
    public float chestFadeOutTime = 0.5f;
    public Vector3 chestPoofOffset = new(0, 0.5f, 0);
    public float chestDestroyDelay = 0.1f;
    public float chestDestroyWaitTime = 1;
    public float chestSwapControlPointOffset = 0.5f;
    public float travelTime = 0.2f;
    public float dropDelay = 0.1f;
    public Vector3 coinTrayStartPosition = new(4.8f, 2.45f, 0);
    public Vector3 coinTrayOffset = new(0.6f, 0, 0);
    public float coinTraySpawnDelay = 0.1f;
    public Vector3 coinTrayCoinOffset = new(0, 0.2f, 0);
    public float coinTrayDestroyDelay = 0.1f;
    public Vector3 coinTrayScoreLabelOffset = new(0, 1, 0);
    public float coinTrayAllCoinsDestroyedWaitTime = 1;
    public float coinTrayAllTraysDestroyedWaitTime = 1;
    public FXLabelData coinScoreLabelData = new();
    public float endGameInitialWaitTime = 1;
    public Vector3 loseHeartEndOffset = new(0, 1, 0);
    public float loseHeartTime = 1;
    public float loseHeartFlashRate = 0.1f;
    public Vector3 decorChestPosition;
    public float decorChestRadius = 0.6f;
}
