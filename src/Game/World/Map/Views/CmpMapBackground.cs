namespace Emberway;

/// <summary>One tile of the map's background.</summary>
public sealed class CmpMapBackground : OrvCmp
{
    public const string CMP_NAME = "CmpMapBackground";

    public UISprite Sprite_UISprite = null!;

    public static CmpMapBackground Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpMapBackground>(CMP_NAME, parent)!;

    public void SetContent(SpriteSet? atlas, string spriteName)
    {
        Sprite_UISprite.Atlas = atlas;
        Sprite_UISprite.Sprite = spriteName;
        Sprite_UISprite.MakePixelPerfect();
    }

    /// <summary>Releases the texture, which is large.</summary>
    public override void Destroy()
    {
        base.Destroy();
        (Sprite_UISprite.Sprite, Sprite_UISprite.Atlas) = ("", null);
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
