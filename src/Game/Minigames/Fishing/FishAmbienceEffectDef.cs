namespace Emberway;

public class FishAmbienceEffectDef
{
    public GenEffectType effect = GenEffectType.Wave;
    public float minEmitWait = 0.3f;
    public float maxEmitWait = 0.8f;
    public float currentCoefficient = 1;
}
