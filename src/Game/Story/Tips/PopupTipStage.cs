using System.Text.Json.Serialization;

namespace Emberway;

public class PopupTipStage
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

    // What the stage points at, all in the world of the interface camera, and what happens there.

    [JsonIgnore]
    public Bounds worldBounds;

    /// <summary>Shown one after another, in place of the one.</summary>
    [JsonIgnore]
    public List<Bounds> multiWorldBounds = [];

    [JsonIgnore]
    public int curMultiWorldBoundsIndex;

    [JsonIgnore]
    public Vector2 fingerWorldPos;

    /// <summary>Does its work when the player taps where the finger points.</summary>
    [JsonIgnore]
    public OrvButton? buttonWantingToClick;

    [JsonIgnore]
    public Action? onFingerClick;

    /// <summary>Does the same as a tap there.</summary>
    [JsonIgnore]
    public Key key;

    /// <summary>Called at each step on which the player holds.</summary>
    [JsonIgnore]
    public Action? onFingerHold;

    /// <summary>The player has held long enough.</summary>
    [JsonIgnore]
    public Func<bool>? onFingerPassedHold;

    [JsonIgnore]
    public Action? onSettingStage;

    /// <summary>The stage waits while this holds, and then has its target set.</summary>
    [JsonIgnore]
    public Func<bool>? stageSetWaitFunction;

    [JsonIgnore]
    public Action<PopupTipStage>? stageSetter;
}
