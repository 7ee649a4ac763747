namespace Emberway;

public partial class GeneffectEmitter
{
    public bool useParentOffset;
    public Vector2 emitPosition;
    public float emitDelay;
    public float emitRate;
    public float emitWidth;
    public float emitRotation;
    public List<GenEffectType> genEffectTypes = [];
}
