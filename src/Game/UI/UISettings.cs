namespace Emberway;

/// <summary>The interface's size, thresholds, layers and effects.</summary>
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

    /// <summary>How backgrounds drift.</summary>
    public Vector2 BGDirection;
    public float BGSpeed;

    /// <summary>How they flash when something was won.</summary>
    public float BGFlashTime = 0.5f;
    public float BGFlashAmount = 0.8f;

    public float innerScreenPadding;
    public TransitionDef[] Transitions = [];

    // Icons that fly to their counter: units of the interface's world, 150 pixels each.
    public float currencyCollectSpeed = 3;
    public float currencyCollectMidPointOffset = 0.5f;
    public float currencyCollectStaringOffset = 0.1f;
    public float currencyCollectSpawnDelay = 0.1f;

    public CmpInfoThing.Config infoThingConfig = new();
}
