namespace Emberway;

public partial class WavesDataFile : OrvJSONDefinitionFile<WavesDataFile>
{
    public List<Wave> waves = [];
}
