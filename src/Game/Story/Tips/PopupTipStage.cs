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

    // The stage's target, in the world of the interface camera, and what happens there.

    [JsonIgnore]
    public Bounds worldBounds;

    /// <summary>Several targets that are shown one after another, instead of a single one.</summary>
    [JsonIgnore]
    public List<Bounds> multiWorldBounds = [];

    [JsonIgnore]
    public int curMultiWorldBoundsIndex;

    [JsonIgnore]
    public Vector2 fingerWorldPos;

    /// <summary>The button that is clicked when the player taps where the finger points.</summary>
    [JsonIgnore]
    public OrvButton? buttonWantingToClick;

    [JsonIgnore]
    public Action? onFingerClick;

    /// <summary>The keys that do the same as the tap.</summary>
    [JsonIgnore]
    public Key[] keys = [];

    /// <summary>Called every step while the player holds.</summary>
    [JsonIgnore]
    public Action? onFingerHold;

    /// <summary>Returns true when the player has held long enough.</summary>
    [JsonIgnore]
    public Func<bool>? onFingerPassedHold;

    [JsonIgnore]
    public Action? onSettingStage;

    /// <summary>The stage waits while this returns true, and sets its target afterwards.</summary>
    [JsonIgnore]
    public Func<bool>? stageSetWaitFunction;

    [JsonIgnore]
    public Action<PopupTipStage>? stageSetter;
}
