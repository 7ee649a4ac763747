using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>Creates sprite effects along a line beside an actor. The definition stays unchanged: each user ticks a copy.</summary>
public class GeneffectEmitter
{
    public bool useParentOffset;
    public Vector2 emitPosition;
    public float emitDelay;

    /// <summary>Seconds between two effects.</summary>
    public float emitRate;

    /// <summary>Half of the line's length.</summary>
    public float emitWidth;
    public float emitRotation;
    public List<GenEffectType> genEffectTypes = [];

    [JsonIgnore]
    public Transform parent = null!;

    float curEmitTime;
    float curEmitDelay;

    /// <summary>Returns a running copy; null when there is nothing to create.</summary>
    public GeneffectEmitter? Init(Transform parent)
    {
        if (genEffectTypes.Count == 0)
            return null;
        var copy = (GeneffectEmitter)MemberwiseClone();
        (copy.parent, copy.curEmitTime, copy.curEmitDelay) = (parent, emitRate, emitDelay);
        return copy;
    }

    /// <summary>A rate of 0 creates nothing.</summary>
    public void Tick(float dt)
    {
        if (genEffectTypes.Count == 0)
            return;
        if (curEmitDelay > 0)
        {
            curEmitDelay -= dt;
            return;
        }
        if (!Game.DecrementTimer(ref curEmitTime, dt))
            return;
        Emit();
        curEmitTime = emitRate;
    }

    public void Emit()
    {
        var along = parent.Right.Rotate(emitRotation) * (emitWidth * Rng.Range(-1f, 1f));
        var place = parent.Position.Vec2() + emitPosition + along;
        var piece = Game.CreateGenEffect(place, genEffectTypes.RandElement());
        if (useParentOffset)
            piece.SetParentAndOffset(parent, new Vector3(place, 0));
    }
}
