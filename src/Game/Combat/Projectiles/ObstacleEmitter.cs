using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>Drops obstacles behind a moving object, by time or by distance. The definition stays unchanged: each user ticks a copy.</summary>
public class ObstacleEmitter
{
    public List<ObstacleType> obstacleTypes = [];
    public Vector2 emitPosition;
    public float emitDelay;

    /// <summary>Seconds between two obstacles.</summary>
    public float emitRate;

    /// <summary>Half of the length of the line on which obstacles are dropped.</summary>
    public float emitWidth;

    public bool useEmitDistance;
    public float emitDist;

    /// <summary>Above 0, each distance is random between the minimum and the maximum.</summary>
    public float emitDistMin;
    public float emitDistMax;

    [JsonIgnore]
    public Transform parent = null!;

    float curEmitTime;
    float curEmitDist;
    float curEmitDelay;
    Vector2 lastPos;

    /// <summary>Returns a running copy; null when there is nothing to drop.</summary>
    public ObstacleEmitter? Init(Transform parent)
    {
        if (obstacleTypes.Count == 0)
            return null;
        var copy = (ObstacleEmitter)MemberwiseClone();
        (copy.parent, copy.curEmitTime, copy.curEmitDelay, copy.lastPos) = (parent, emitRate, emitDelay, parent.Position.Vec2());
        copy.DrawDistance();
        return copy;
    }

    void DrawDistance()
    {
        if (emitDistMax > 0)
            emitDist = Rng.Range(emitDistMin, emitDistMax);
    }

    /// <summary>The distance covered during the delay counts towards the first obstacle. A rate of 0 drops nothing.</summary>
    public void Tick(float dt)
    {
        if (curEmitDelay > 0)
            curEmitDelay -= dt;
        else if (useEmitDistance)
            CountDistance();
        else if (Game.DecrementTimer(ref curEmitTime, dt))
            EmitObstacle();
    }

    void CountDistance()
    {
        var place = parent.Position.Vec2();
        curEmitDist += Vector2.Distance(lastPos, place);
        lastPos = place;
        if (curEmitDist < emitDist)
            return;
        curEmitDist = 0;
        DrawDistance();
        EmitObstacle();
    }

    public void EmitObstacle()
    {
        var beside = parent.Right * (emitWidth * Rng.Range(-1f, 1f));
        Game.CreateObstacle(obstacleTypes.RandElement(), parent.Position.Vec2() + emitPosition + beside);
        curEmitTime = emitRate;
    }
}
