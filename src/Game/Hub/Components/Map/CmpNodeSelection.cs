namespace Emberway;

/// <summary>The hero as he is dressed, on the area where his road goes on.</summary>
public sealed class CmpNodeSelection : OrvCmp
{
    public const string CMP_NAME = "CmpNodeSelection";

    /// <summary>Fades while he walks to another node.</summary>
    public UITexture HeroIcon_UITexture = null!;

    public static CmpNodeSelection Spawn(Transform parent)
    {
        var marker = UIComponents.ObjFromTemplate<CmpNodeSelection>(CMP_NAME, parent)!;
        marker.HeroIcon_UITexture.Source = Game.displayCamera.Target;
        marker.HeroIcon_UITexture.Alpha = 1;
        return marker;
    }

    public void SetContent() { }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
