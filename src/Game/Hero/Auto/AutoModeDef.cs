namespace Emberway;

/// <summary>What the hero does by himself, best choice first.</summary>
public class AutoModeDef : OrvData
{
    public bool multiChoiceMode;
    public float regainAutoModeTime = 5;
    public float aiChoiceTime;
    public float recenterTime = 6;
    public float outPostContinueTime = 5;
    public float dialogContinueTime = 4;
    public float emberBonusContinueTime = 7;
    public float GMCContinueTime = 5;
    public float gradeContinueTime = 6;
    public List<AutoModeAIChoice> choices = [];

    /// <summary>Seconds until the line that stands there goes on by itself.</summary>
    public static float currentDialogContinueTime;

    [StaticReset]
    internal static void ResetStatics() => currentDialogContinueTime = 0;
}
