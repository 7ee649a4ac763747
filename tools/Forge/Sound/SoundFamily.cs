/*
 * Finishes each effect that a subclass composes, which brings it to the common loudness, and
 * stores it as a one-channel WAV file.
 */
namespace Emberway.Forge;

/// <summary>Sound effects of one kind, each with a name and a few layers.</summary>
public abstract class SoundFamily : Work
{
    protected abstract IEnumerable<(string Name, Sound Sound)> Compose();

    public sealed override void Make(Outputs outputs)
    {
        foreach (var (name, sound) in Compose())
            outputs.Add($"Audio/fx/{name}.wav", WaveFile.Write(Sound.Rate, sound.Finish().Samples));
    }

    /// <summary>
    /// Four effects share a strip. Each picture covers 1.5 seconds, so whatever sounds later isn't
    /// drawn.
    /// </summary>
    public override IEnumerable<Strip> Show(Outputs outputs) =>
        outputs
            .Files.Chunk(4)
            .Select(files => new Strip(
                string.Join(", ", files.Select(file => Path.GetFileNameWithoutExtension(file.Key))),
                [.. files.Select(file => Spectrogram.Draw(file.Value, 116, 1.5))]
            ));
}
