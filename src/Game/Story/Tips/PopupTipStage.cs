namespace Emberway;

public partial class PopupTipStage
{
    public string titleToken = "";
    public string[] descTokens = [];
    public string alternateIconSprite = "";
    public bool dontUseCutout;
    public bool zoomOutCutoutBetweenStages;
    public bool dontUseTip;
    public bool useFinger;
    public bool useActiveOnPress;
    public bool useFingerHoldAnim;
    public bool waitForHoldTimeActive;
    public float waitForHoldTime;
    public bool highlightThenDialog;
    public float highlightThenDialogDelay;
    public Vector2 boundsSizeOffset;
    public Vector2 boundsPosOffset;
    public Vector2 fingerPosOffset;
    public Vector2 dialogPosOffset;
    public TipPosition tipStartPosition;
    public TipPosition fingerStartPosition;
    public float fingerRotation;
    public bool useHugeOvershoot;
    public bool canStartSkipTimer = true;
}
