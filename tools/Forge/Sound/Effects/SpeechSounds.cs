using static Emberway.Forge.Sound;

namespace Emberway.Forge;

/// <summary>Babbling voices without words, played while a text is typed.</summary>
public sealed class SpeechSounds : SoundFamily
{
    private static readonly Vowel[] Vowels = [Vowel.Ah, Vowel.Eh, Vowel.Ee, Vowel.Oh, Vowel.Oo];

    protected override IEnumerable<(string, Sound)> Compose()
    {
        yield return ("voice_man", Babble(118, 0.95, 0.12, 1));
        yield return ("voice_woman", Babble(215, 1.14, 0.11, 2));
        yield return ("voice_small", Babble(330, 1.35, 0.09, 3));
        yield return ("voice_giant", Babble(66, 0.7, 0.2, 4).Drive(2));
        yield return ("voice_frog", Babble(92, 0.82, 0.17, 5).Tremble(33, 0.8));
        yield return ("voice_snake", Babble(175, 1.05, 0.15, 6, 2.5));
    }

    private static Sound Babble(double pitch, double size, double syllable, int seed, double breath = 0.2)
    {
        var dice = new Dice(seed);
        var sum = Silence(0);
        for (var i = 0; i < 12; i++)
        {
            var tone = pitch * dice.Between(0.88, 1.2);
            var length = syllable * dice.Between(0.7, 1.1);
            var part = Voice((tone * 1.06, tone * 0.94, length), Pick(ref dice), Pick(ref dice), length, size, breath).Shape(0.012, length * 0.5, length * 0.5);
            sum += (part * dice.Between(0.7, 1)).At(i * syllable);
        }

        return sum.For(12 * syllable);
    }

    private static Vowel Pick(ref Dice dice) => Vowels[(int)(dice.Roll() * Vowels.Length)];
}
