namespace Emberway;

public class FishNookDef
{
    public int id;
    public int areaId;
    public int nookNodeId;
    public int exitNodeId;
    public float currentX;
    public float currentY;
    public float waterVolume = 1;
    public FishAmbienceEffectDef[] ambienceDef = [];
    public FishWeighting[] fishWeights = [];
    public int maxPopulation;
    public int waterPaletteVariation;

    public string NookName => Game.TEXT($"fishing_nook_name_{id}");
}
