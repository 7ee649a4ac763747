namespace Emberway;

/// <summary>A line between two positions in its parent's space.</summary>
public sealed class CmpLine : OrvCmp
{
    public const string cmpName = "CmpLine";

    UISprite CmpLine_UISprite = null!;

    public UISprite sprite => CmpLine_UISprite;

    public static CmpLine Spawn(Transform parent, Vector2 from, Vector2 to)
    {
        var line = UIComponents.ObjFromTemplate<CmpLine>(cmpName, parent)!;
        line.SetOpen(true);
        line.SetPositionAndAngle(from, to);
        return line;
    }

    /// <summary>The line is golden when the skill at its end can be learnt.</summary>
    public void SetOpen(bool open) => sprite.Sprite = open ? "skill_line" : "skill_line_closed";

    public void SetPositionAndAngle(Vector2 from, Vector2 to)
    {
        var way = to - from;
        sprite.SetSize((int)MathF.Round(way.Length()), sprite.Height);
        transform.LocalPosition = new Vector3((from + to) / 2, 0);
        var angle = MathF.Atan2(way.Y, way.X) * (180 / MathF.PI);
        transform.LocalRotation = angle < 0 ? angle + 360 : angle;
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, cmpName);
    }
}
