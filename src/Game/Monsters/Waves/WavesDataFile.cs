namespace Emberway;

public class WavesDataFile : OrvJSONDefinitionFile<WavesDataFile>
{
    public List<Wave> waves = [];
}
