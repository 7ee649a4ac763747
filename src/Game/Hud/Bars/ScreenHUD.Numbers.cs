namespace Emberway;

/// <summary>Numbers that jump out of blows.</summary>
public sealed partial class ScreenHUD
{
    void ShowNumber(Vector3 worldPosition, string text, DamageFontType font)
    {
        if (Object.ActiveInTree)
            CmpDmgNumber.Spawn(Transform, worldPosition, text, font);
    }
}
