namespace Emberway;

public partial class AutoModeDef
{
    /// <summary>Seconds until the line that stands there goes on by itself.</summary>
    public static float currentDialogContinueTime;
}
