namespace Emberway;

/// <summary>The hero's figure on the next area of the map, with the area's name and its button.</summary>
public sealed class CmpNodeSelection : OrvCmp
{
    public const string CMP_NAME = "CmpNodeSelection";

    /// <summary>Fades while the hero moves to another node.</summary>
    public UITexture HeroIcon_UITexture = null!;

    /// <summary>The largest distance of the sign from the middle of the map.</summary>
    const float Reach = 20;

    /// <summary>Below this height the button has to fit between those in the map's lower corners.</summary>
    const float Low = 60;

    Transform Place_T = null!;
    OrvLabel PlaceName_OrvLabel = null!;
    OrvButton Play_OrvButton = null!;

    public static CmpNodeSelection Spawn(Transform parent)
    {
        var marker = UIComponents.ObjFromTemplate<CmpNodeSelection>(CMP_NAME, parent)!;
        marker.HeroIcon_UITexture.Source = Game.displayCamera.Target;
        marker.HeroIcon_UITexture.Alpha = 1;
        return marker;
    }

    public void SetContent() { }

    public void PointTo(CmpMapNode node)
    {
        (PlaceName_OrvLabel.Token, PlaceName_OrvLabel.usesLocalization) = ($"area_name_{node.area.id}", true);
        var x = node.transform.LocalPosition.X;
        var middle = float.Clamp(x, -Reach, Reach);
        Place_T.LocalPosition = Place_T.LocalPosition with { X = middle - x };
        var play = Play_OrvButton.Transform;
        play.LocalPosition = play.LocalPosition with { X = node.transform.LocalPosition.Y < Low ? -middle : 0 };
        Play_OrvButton.clickCallback = node.ClickedNode;
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
