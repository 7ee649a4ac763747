/*
 * Makes six wordless voices, each from one call of Babble with its own pitch, size, syllable
 * length and seed. Babble rolls for each syllable, lays the syllables end to end by advancing
 * time, and gets their vowels from Pick. One Dice runs through the whole voice, so adding,
 * dropping or reordering a roll changes what comes after it.
 */
using static Emberway.Forge.Sound;

namespace Emberway.Forge;

/// <summary>Babbling voices without words, played while a text is typed.</summary>
public sealed class SpeechSounds : SoundFamily
{
    static readonly Vowel[] Vowels = [Vowel.Ah, Vowel.Eh, Vowel.Ee, Vowel.Oh, Vowel.Oo];

    protected override IEnumerable<(string, Sound)> Compose()
    {
        yield return ("voice_man", Babble(118, 0.95, 0.12, 1));
        yield return ("voice_woman", Babble(215, 1.14, 0.11, 2));
        yield return ("voice_small", Babble(330, 1.35, 0.09, 3));
        yield return ("voice_giant", Babble(66, 0.7, 0.2, 4).Drive(2));
        yield return ("voice_frog", Babble(92, 0.82, 0.17, 5).Tremble(33, 0.8));
        yield return ("voice_snake", Babble(175, 1.05, 0.15, 6, 2.5));
    }

    /// <summary>Eight words in two sentences: the pitch falls over each sentence, and the last syllable is long.</summary>
    static Sound Babble(double pitch, double size, double syllable, int seed, double breath = 0.2)
    {
        var dice = new Dice(seed);
        var sum = Silence(0);
        var time = 0.0;
        for (var word = 0; word < 8; word++)
        {
            var place = word % 4;
            // Gives one to three syllables: a roll of 0.5 makes 1 + (int)1.5 = 2. Counting down
            // makes left == 1 the word's last one.
            for (var left = 1 + (int)(dice.Roll() * 3); left > 0; left--)
            {
                var ends = place == 3 && left == 1;
                // The four words of a sentence stand at 1.14, 1.07, 1 and 0.93 times the pitch:
                // for 118, about 135 down to 110.
                var tone = pitch * (1.14 - 0.07 * place) * dice.Between(0.92, 1.1);
                var length = syllable * (ends ? 1.6 : dice.Between(0.75, 1.15));
                var part = Voice((tone * 1.05, tone * (ends ? 0.82 : 0.96), length), Pick(ref dice), Pick(ref dice), length, size, breath);
                sum += (part.Shape(0.012, length * 0.5, length * 0.5) * dice.Between(0.7, 1)).At(time);
                if (dice.Roll() < 0.4)
                    sum += Noise(0.02, word + 1).Band(2400 * size, 1.5).Shape(0.001, 0.004, 0.015).At(time) * 0.25;
                time += length;
            }

            time += syllable * (place == 3 ? 0.9 : 0.25);
        }

        return sum;
    }

    /// <summary>
    /// Takes the dice by ref so that the caller's sequence moves on. The roll must stay below 1, or
    /// the index would pass the end of Vowels.
    /// </summary>
    static Vowel Pick(ref Dice dice) => Vowels[(int)(dice.Roll() * Vowels.Length)];
}
