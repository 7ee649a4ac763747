namespace Emberway.Forge;

/// <summary>Effects of one kind, each a name and a few layers.</summary>
public abstract class SoundFamily : Work
{
    protected abstract IEnumerable<(string Name, Sound Sound)> Compose();

    public sealed override void Make(Outputs outputs)
    {
        foreach (var (name, sound) in Compose())
            outputs.Add($"Audio/fx/{name}.wav", WaveFile.Write(Sound.Rate, sound.Finish().Samples));
    }
}
