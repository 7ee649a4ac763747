namespace Emberway;

/// <summary>Sizes, thresholds, layers and effects of the interface.</summary>
public class UISettings : OrvData
{
    public Vector3 defaultPos;
    public bool FitHeight = true;
    public bool FitWidth;
    public int Width = 170;
    public int Height = 300;
    public float doubleClickTime = 0.5f;
    public float windowTransSpeed = 0.3125666f;
    public float mouseClickThreshold;
    public float mouseDragThreshold;
    public float touchClickThreshold;
    public float touchDragThreshold;
    public float nextPageThreshold = 75;
    public int screenSortOrder;
    public int subScreenSortOrder = 1;
    public int popupSortOrder = 2;

    /// <summary>The direction in which backgrounds drift.</summary>
    public Vector2 BGDirection;
    public float BGSpeed;

    /// <summary>How long backgrounds flash when the player has won something, in seconds.</summary>
    public float BGFlashTime = 0.5f;
    public float BGFlashAmount = 0.8f;

    public float innerScreenPadding;
    public TransitionDef[] Transitions = [];

    // The speed of icons that fly to their counter, in units of the interface's world, each 150 pixels.
    public float currencyCollectSpeed = 3;
    public float currencyCollectMidPointOffset = 0.5f;
    public float currencyCollectStaringOffset = 0.1f;
    public float currencyCollectSpawnDelay = 0.1f;

    public CmpInfoThing.Config infoThingConfig = new();
}
