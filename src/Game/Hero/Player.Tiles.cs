namespace Emberway;

/// <summary>The tiles under the hero, and those above.</summary>
public sealed partial class Player
{
    Tile? currentGroundTile;
    Tile? currentObjectTile;
    Tile? currentCeilingTile;
    Vector2 tileCell;

    /// <summary>The last tile that has given a status effect to the hero.</summary>
    public Tile? currentStatusEffectTile;

    void UpdateCurrentTiles()
    {
        if (!onSection.Exists())
            return;
        var (before, wasUnder) = (tileCell, currentCeilingTile);
        tileCell = CellBelow();
        onSection.GetTilesFromWorldPos(Transform.Position, out currentGroundTile, out currentObjectTile, out currentCeilingTile, out _);
        // A tile takes effect once when the hero enters it, not at every step.
        if (tileCell != before)
            MapSection.GetStatusEffectFromTile(currentObjectTile, this);
        ShowGround();
        if (wasUnder is null != currentCeilingTile is null)
            onSection.FadeCeiling(currentCeilingTile is null);
    }

    Vector2 CellBelow()
    {
        var local = onSection!.Transform.InverseTransformPoint(Transform.Position).Vec2() / TileMap.CellSize;
        return new Vector2(MathF.Floor(local.X), MathF.Floor(local.Y));
    }

    void ShowGround()
    {
        if (IsSuperActive())
        {
            FootEffectFG_T.Object.SetActive(false);
            return;
        }
        MapSection.SetCurrentFootEffectFromTile(currentGroundTile, this);
        if (!FootEffectFG_T.Object.ActiveSelf || footStepEffect is not { idle: { } idle, running: { } running })
            return;
        FootEffectFG_OrvAnimator.PlayAnimationName(finalVelocity <= 0 ? idle.Name : running.Name);
    }
}
