namespace Emberway;

/// <summary>The interface's size, thresholds and layers.</summary>
public partial class UISettings : OrvData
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
}
