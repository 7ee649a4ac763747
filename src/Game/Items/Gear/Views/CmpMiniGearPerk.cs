namespace Emberway;

/// <summary>The icon of a perk.</summary>
public sealed class CmpMiniGearPerk : OrvCmp
{
    public const string CMP_NAME = "CmpMiniGearPerk";

    public UISprite CmpMiniGearPerk_UISprite = null!;

    public static CmpMiniGearPerk Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpMiniGearPerk>(CMP_NAME, parent)!;

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
