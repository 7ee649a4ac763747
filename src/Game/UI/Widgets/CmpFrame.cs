namespace Emberway;

/// <summary>A frame that fits the size of an object. It has no template.</summary>
public sealed class CmpFrame : OrvCmp
{
    public static readonly string cmpName = nameof(CmpFrame);

    public UISprite frameSprite = null!;

    /// <param name="widgetsParent">The object that the frame surrounds.</param>
    /// <param name="size">Added to the width and to the height.</param>
    public static CmpFrame? Spawn(SpriteSet? atlas, string spriteName, Transform parent, Transform widgetsParent, Vector3 localPos, int depth, int size)
    {
        if (ObjectPooling.Spawn<CmpFrame>(cmpName) is not { } frame)
            return null;
        frame.gameObject.Name = cmpName;
        frame.frameSprite ??= frame.gameObject.Add<UISprite>();
        (frame.frameSprite.Atlas, frame.frameSprite.Sprite) = (atlas, spriteName);
        SetFrame(frame.frameSprite, widgetsParent, depth, size);
        frame.transform.SetParent(parent, false);
        frame.transform.LocalPosition = localPos;
        return frame;
    }

    /// <summary>Adds the frame to the object itself.</summary>
    public static UISprite AddFrameToTransform(SpriteSet? atlas, string spriteName, Transform parent, int depth, int size)
    {
        var around = GetFrameDimensions(parent, size);
        var frame = parent.Object.Add<UISprite>();
        (frame.Atlas, frame.Sprite, frame.Type) = (atlas, spriteName, UISpriteType.Sliced);
        (frame.Size, frame.Depth) = (around, depth);
        return frame;
    }

    public static Vector2 GetFrameDimensions(Transform parent, int size) => UIBounds.Relative(parent).Size + new Vector2(size);

    public static void SetFrame(UISprite sprite, Transform parent, int depth, int size)
    {
        sprite.SetSize(0, 0);
        sprite.Size = GetFrameDimensions(parent, size);
        (sprite.Depth, sprite.Type) = (depth, UISpriteType.Sliced);
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, cmpName);
    }
}
