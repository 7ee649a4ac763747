namespace Emberway;

/// <summary>The particles in the air of a section: petals, fireflies, dust.</summary>
public sealed class EnviroAtmosphere : OrvData
{
    public List<AtmosphereLayerDef> layers = [];
}
