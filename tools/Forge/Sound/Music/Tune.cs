namespace Emberway.Forge;

/// <summary>A piece of music that loops: a key, a speed, and passages in playing order.</summary>
public abstract class Tune(string file, string key, Scale scale, double beatsPerMinute, int beatsPerBar = 4) : Work
{
    readonly int tonic = (int)Math.Round(69 + 12 * Math.Log2(Pitch.Of(key) / 440));

    /// <summary>How late the second of two half beats comes, as a fraction of both.</summary>
    protected virtual double Swing => 0;

    protected virtual double HallSeconds => 1.8;

    protected abstract IEnumerable<Passage> Play();

    public sealed override void Make(Outputs outputs)
    {
        var (left, right) = new Recording(Play().ToList(), beatsPerMinute, Swing, HallSeconds).Loop();
        outputs.Add($"Audio/music/{file}.wav", WaveFile.Write(Recording.Rate, left, right));
    }

    public override IEnumerable<Strip> Show(Outputs outputs) => outputs.Files.Select(file => new Strip(file.Key, [Spectrogram.Draw(file.Value, 470, 90)]));

    protected Passage Over(string chords) => new(scale, tonic, beatsPerBar, chords);
}
