namespace Emberway;

/// <summary>A possible content of a chest: an icon and the range of amounts.</summary>
public sealed class CmpChestReward : OrvCmp
{
    public const string CMP_NAME = "CmpChestReward";

    UISprite Icon_UISprite = null!;
    UILabel Amount_UILabel = null!;

    public static CmpChestReward Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpChestReward>(CMP_NAME, parent)!;

    public void SetContent(string iconImage, int min, int max)
    {
        Icon_UISprite.Sprite = iconImage;
        Icon_UISprite.MakePixelPerfect();
        Amount_UILabel.Text = Game.TEXT("ui_chest_details_content_amounts").Replace("{MIN}", min.ToCommaString()).Replace("{MAX}", max.ToCommaString());
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
