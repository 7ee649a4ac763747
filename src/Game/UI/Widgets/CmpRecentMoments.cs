namespace Emberway;

/// <summary>A row for a recent event. The owner fills in its parts.</summary>
public sealed class CmpRecentMoments : OrvCmp
{
    public const string CMP_NAME = "CmpRecentMoments";

    public UILabel MomentTitle_UILabel = null!;
    public UILabel TimeElapsed_UILabel = null!;
    public UISprite RankIcon_UISprite = null!;
    public UISprite BG_UISprite = null!;

    public static CmpRecentMoments Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpRecentMoments>(CMP_NAME, parent)!;

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
