namespace Emberway;

/// <summary>One ring of a spin. It ends after its time, or with its first effect.</summary>
public sealed class GenEffectSpinnerLayer
{
    readonly GenEffectSpinnerData data;
    readonly List<Living<GenEffect>> effects = [];
    readonly List<Vector3> positions = [];
    readonly float totalTime;
    float curTime;

    public bool dead;

    public GenEffectSpinnerLayer(Vector3 centorPos, float totalTime, GenEffectSpinnerData data)
    {
        (this.data, this.totalTime) = (data, totalTime);
        for (var i = 0; i < data.countPerLayer; i++)
        {
            effects.Add(Game.CreateGenEffect(centorPos.Vec2() + data.positionOffset, data.genEffectType));
            positions.Add(centorPos);
        }
    }

    public void Tick(Vector3 centorPos, float dt)
    {
        if (dead || effects.Count == 0)
            return;
        curTime += dt;
        var time = totalTime > 0 ? Math.Clamp(curTime / totalTime, 0, 1) : 1;
        var progress = data.curve?.Evaluate(time) ?? time;
        SetPositions(centorPos, Between(data.startRadius, data.endRadius, progress), Between(data.startRotation, data.endRotation, progress));
        if (time < 1 && effects[0].Value is { dead: false })
            return;
        dead = true;
        GenEffect.IfNotNullKill(effects);
    }

    static float Between(float from, float to, float progress) => from + (to - from) * progress;

    public void SetPositions(Vector3 centerPos, float radius, float rotation)
    {
        Game.GetCirclePositions(positions, centerPos + new Vector3(data.positionOffset, 0), radius, rotation);
        for (var i = 0; i < effects.Count; i++)
        {
            if (effects[i].Value is { } piece)
                piece.Transform.Position = positions[i];
        }
    }
}
