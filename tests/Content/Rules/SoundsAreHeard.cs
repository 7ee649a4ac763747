namespace Emberway.Tests.Content.Rules;

public sealed class SoundsAreHeard : Rule
{
    public override IEnumerable<string> Broken(WholeContent content) =>
        from entry in content.Values<SoundFXType>()
        where
            entry.Value != SoundFXType.None
            && !entry.Place.StartsWith("audioData", StringComparison.Ordinal)
            && !Array.Exists(Game.Def.audioData.soundFXData, sound => sound.type == entry.Value)
        select $"{entry.Place}: {entry.Field} {entry.Value} makes no sound";
}
