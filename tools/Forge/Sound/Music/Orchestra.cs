/*
 * Defines the instruments as static Player fields, each joining a function that makes the sound
 * with a few fixed numbers. Passages take these fields as arguments and store them in their notes.
 * The function gets a pitch, a length in seconds and a side, and returns a new Sound; it keeps no
 * state between notes. Blown, bowed and sung instruments sound longer than the given seconds, so
 * that a note fades out under the next one. The side only matters to the players marked Wide,
 * whose functions make a slightly different sound for side 1.
 */
using static Emberway.Forge.Sound;
using static Emberway.Forge.Wave;

namespace Emberway.Forge;

/// <summary>The instruments that tunes can use.</summary>
public static class Orchestra
{
    public static readonly Player Flute = new(BlowFlute, 76, 0.2, 0.4, 0.12);
    public static readonly Player Whistle = new(BlowWhistle, 79, 0.16, 0.35, -0.1);
    public static readonly Player Horn = new(BlowHorn, 62, 0.3, 0.4, -0.25);
    public static readonly Player Brass = new(BlowBrass, 64, 0.26, 0.3, 0.2);
    public static readonly Player Tuba = new(BlowTuba, 41, 0.3, 0.15);
    /// <summary>
    /// Wide belongs with a function that uses its side argument, as BowStrings does to detune its
    /// saws.
    /// </summary>
    public static readonly Player Strings = new(BowStrings, 62, 0.045, 0.3, Wide: true);
    public static readonly Player Spiccato = new(BowShort, 55, 0.32, 0.2, Wide: true);
    public static readonly Player Cello = new(BowCello, 52, 0.3, 0.35, 0.3);
    public static readonly Player Choir = new(SingChoir, 64, 0.06, 0.45, Wide: true);
    public static readonly Player Glow = new(HoldGlow, 60, 0.036, 0.3, Wide: true);

    /// <summary>
    /// Material must be written out here: a bare Harp would mean this field, not the material. The
    /// string rings out by itself, so the length of the note is not used.
    /// </summary>
    public static readonly Player Harp = new((pitch, seconds, _) => Struck(Material.Harp, pitch, 1.1), 62, 0.34, 0.3, -0.3);
    /// <summary>
    /// Unlike the harp, the lute is damped: Shape ends the string soon after the note, at about 1.1
    /// times its length.
    /// </summary>
    public static readonly Player Lute = new((pitch, seconds, _) => Struck(Material.Lute, pitch, 0.75).Shape(0, seconds * 1.1, 0.12), 60, 0.5, 0.2, 0.35);
    /// <summary>
    /// A short ring of 0.28 and a thump at the string's own pitch make the pluck dry; the note's
    /// length has no effect.
    /// </summary>
    public static readonly Player Pizzicato = new((pitch, _, _) => Struck(Material.Lute, pitch, 0.28) + Thump(pitch, 0.05) * 0.3, 50, 0.5, 0.2, -0.2);
    public static readonly Player Celesta = new((pitch, _, _) => Struck(Material.Celesta, pitch), 79, 0.26, 0.45, 0.3);
    public static readonly Player Marimba = new((pitch, _, _) => Struck(Material.Marimba, pitch), 67, 0.36, 0.25, 0.15);
    public static readonly Player Bells = new((pitch, _, _) => Struck(Material.Bell, pitch, 1.4), 72, 0.17, 0.5, -0.35);
    public static readonly Player Bass = new(PluckBass, 40, 0.3, 0.05);

    /// <summary>
    /// From here to the cymbal the drums ignore pitch, length and side. Passage.Beat gives each
    /// beat the player's Middle and half a beat, and neither changes the sound.
    /// </summary>
    public static readonly Player Kick = new((_, _, _) => Thump(52, 0.2) + Noise(0.01).Low(4000) * 0.3, 36, 0.55, 0.04);
    public static readonly Player FrameDrum = new(
        (_, _, _) => Struck(Material.Skin, 88, 0.55) * 0.6 + Thump(74, 0.16) + Noise(0.03).Band(900).Shape(0, 0.004, 0.03) * 0.5,
        38,
        0.5,
        0.25,
        -0.15
    );
    /// <summary>
    /// The noise of the stick darkens from 2400 to 300 within 0.07 seconds, leaving the thump and
    /// the skin to ring on.
    /// </summary>
    public static readonly Player Taiko = new(
        (_, _, _) => Thump(58, 0.5) + Struck(Material.Skin, 71, 1.1) * 0.6 + Noise(0.09).Low((2400, 300, 0.07)).Shape(0, 0.01, 0.08) * 0.8,
        36,
        0.5,
        0.35,
        0.1
    );
    public static readonly Player Tom = new((_, _, _) => Struck(Material.Skin, 135, 0.6) + Thump(120, 0.1) * 0.6, 45, 0.6, 0.3, 0.35);
    /// <summary>
    /// High and Low in a row keep the noise between 1600 and 8500, clear of the skin's tone at 195.
    /// </summary>
    public static readonly Player Snare = new(
        (_, _, _) => Struck(Material.Skin, 195, 0.25) * 0.6 + Noise(0.16).High(1600).Low(8500).Shape(0, 0.01, 0.15) * 0.7,
        50,
        0.6,
        0.2,
        -0.05
    );
    /// <summary>
    /// A second, very short noise with another number lies on the start of the first and sharpens
    /// the attack.
    /// </summary>
    public static readonly Player Clap = new(
        (_, _, _) => Noise(0.12).Band(1500, 1.3).Shape(0, 0.015, 0.11) + Noise(0.02, 3).Band(1900, 1.3).Shape(0, 0.004, 0.015) * 0.8,
        52,
        0.8,
        0.3,
        0.2
    );
    public static readonly Player Block = new((_, _, _) => Struck(Material.Wood, 870, 0.6), 60, 0.4, 0.25, 0.45);
    public static readonly Player LowBlock = new((_, _, _) => Struck(Material.Wood, 610, 0.7), 60, 0.42, 0.25, 0.35);
    /// <summary>
    /// The slow start of 0.022 seconds makes the shaker swish, where the hat below starts at once
    /// and ticks.
    /// </summary>
    public static readonly Player Shaker = new((_, _, _) => SoftNoise(0.08, 3).High(5200).Shape(0.022, 0.01, 0.05) * 2, 70, 0.24, 0.1, -0.4);
    public static readonly Player Hat = new((_, _, _) => Noise(0.05, 5).High(7800).Shape(0, 0.003, 0.045), 70, 0.32, 0.05, 0.3);
    public static readonly Player Tambourine = new(
        (_, _, _) => Debris(Material.Metal, 6, 3100, 5200, 0.05, 3) * 0.3 + Noise(0.1, 4).High(6500).Shape(0.002, 0.01, 0.09) * 0.6,
        70,
        0.2,
        0.2,
        0.4
    );
    /// <summary>
    /// Rings for about two seconds however short the beat is. The rising lower limit, from 3000 to
    /// 6500, thins the noise while it fades.
    /// </summary>
    public static readonly Player Cymbal = new(
        (_, _, _) => Noise(2.2, 6).High(Slide.Through((0, 3000), (2, 6500))).Shape(0.003, 0.04, 2.1) + Struck(Material.Metal, 820, 1.5) * 0.05,
        70,
        0.13,
        0.3,
        -0.3
    );

    /// <summary>The crackle of a low fire; each pitch gives a different variant.</summary>
    public static readonly Player Embers = new(
        (pitch, seconds, side) =>
            Crackle(26, seconds + 0.2, (int)pitch * 2 + side).Band(1900, 0.8) * 0.4
            + SoftNoise(seconds + 0.2, (int)pitch + side).Band(380, 0.6).Shape(0.2, Math.Max(0, seconds - 0.2), 0.4) * 0.2,
        60,
        0.7,
        0.05,
        Wide: true
    );

    /// <summary>
    /// The tone starts 1.5 percent flat and reaches its pitch in 0.05 seconds, like a breath that
    /// builds up. Only the two lower layers follow this course; the overtones at two and three
    /// times the pitch stand still. Math.Max keeps the middle time of Shape from going negative for
    /// notes under 0.05 seconds.
    /// </summary>
    static Sound BlowFlute(double pitch, double seconds, int side)
    {
        var length = seconds + 0.14;
        var course = Slide.Through((0, pitch * 0.985), (0.05, pitch)).Wobble(5.1, 0.006, 0.5);
        var tone =
            Tone(Sine, course, length) + Tone(Triangle, course, length) * 0.5 + Tone(Sine, pitch * 2, length) * 0.22 + Tone(Sine, pitch * 3, length) * 0.07;
        return (tone + SoftNoise(length, 3).Band(pitch * 2, 3) * 0.22).Shape(0.045, Math.Max(0, seconds - 0.05), 0.16);
    }

    /// <summary>
    /// A square wave has its overtones at three, five and more times the pitch, so the limit at 2.6
    /// leaves mainly its ground tone. The filter acts on the square alone, not on the triangle.
    /// </summary>
    static Sound BlowWhistle(double pitch, double seconds, int side)
    {
        var length = seconds + 0.08;
        var course = Slide.Through((0, pitch * 0.96), (0.025, pitch)).Wobble(5.6, 0.007, 0.35);
        var tone = Tone(Triangle, course, length) + Tone(Square, course, length).Low(pitch * 2.6) * 0.3;
        return (tone + SoftNoise(length, 4).Band(pitch * 3, 3) * 0.2).Shape(0.015, Math.Max(0, seconds - 0.03), 0.09);
    }

    /// <summary>
    /// The three times of Shape add up to the length of the tones: for one second, 0.06 + 0.94 +
    /// 0.2 = 1.2. Change the tail in both places. The triangle holds the exact pitch while the saw
    /// slides up to it.
    /// </summary>
    static Sound BlowHorn(double pitch, double seconds, int side) =>
        (Tone(Saw, Slide.Through((0, pitch * 0.985), (0.06, pitch)).Wobble(4.7, 0.004, 0.7), seconds + 0.2) + Tone(Triangle, pitch, seconds + 0.2))
            .Low(Slide.Through((0, 300), (0.12, pitch * 3.2), (seconds + 0.1, pitch * 2)), 0.8)
            .Shape(0.06, Math.Max(0, seconds - 0.06), 0.2);

    /// <summary>
    /// The filter opens within 0.06 seconds and then closes slowly, which gives the blare at the
    /// start. For 330 it goes from 500 to 3300 and down to 1485; from a pitch of 650 on, the peak
    /// stays at 6500. The second saw is 0.4 percent sharp and beats against the first.
    /// </summary>
    static Sound BlowBrass(double pitch, double seconds, int side)
    {
        var length = seconds + 0.12;
        var course = Slide.Through((0, pitch * 0.975), (0.04, pitch)).Wobble(5.3, 0.004, 0.6);
        return (Tone(Saw, course, length) + Tone(Saw, pitch * 1.004, length))
                .Low(Slide.Through((0, 500), (0.06, Math.Min(6500, pitch * 10)), (seconds + 0.1, pitch * 4.5)), 0.9)
                .Shape(0.02, Math.Max(0, seconds - 0.04), 0.12) * 0.7;
    }

    /// <summary>
    /// A tuple reads from, to, seconds, while the points of Slide.Through read time, value. Hold
    /// and fade both grow with the note, so long notes sink gradually instead of stopping.
    /// </summary>
    static Sound BlowTuba(double pitch, double seconds, int side) =>
        (
            Tone(Saw, (pitch * 0.96, pitch, 0.04), seconds + 0.1).Low(Slide.Through((0, 200), (0.05, 750), (seconds, 350)))
            + Tone(Sine, pitch, seconds + 0.1) * 0.6
        ).Shape(0.02, seconds * 0.6, 0.12 + seconds * 0.3);

    /// <summary>
    /// Three saws a little apart sound like a group, and the other side gets three different
    /// pitches. For 440, side 1 has about 441.0, 439.5 and 438.6, and the other side 439.2, 441.3
    /// and 440.5. Only the first saw wobbles. Shape's times add up to the length for notes of at
    /// least 0.16 seconds.
    /// </summary>
    static Sound BowStrings(double pitch, double seconds, int side)
    {
        var length = seconds + 0.5;
        var spread = side == 1 ? 1.0023 : 0.9981;
        return (
            Tone(Saw, Slide.Through((0, pitch * spread)).Wobble(5.2, 0.003, 0.4), length)
            + Tone(Saw, pitch / spread * 1.0011, length)
            + Tone(Saw, pitch * (2 - spread) * 0.9992, length)
        )
            .Low(Slide.Through((0, 900), (0.35, 4200), (seconds + 0.3, 2200)))
            .Shape(0.16, Math.Max(0, seconds - 0.16), 0.5);
    }

    /// <summary>
    /// The stroke has a fixed length of 0.26 seconds, whatever the note asks for. One saw is 0.3
    /// percent off, up or down by side, and the other is the same on both sides, which keeps the
    /// centre of the pitch firm.
    /// </summary>
    static Sound BowShort(double pitch, double seconds, int side) =>
        (Tone(Saw, pitch * (side == 1 ? 1.003 : 0.997), 0.26) + Tone(Saw, pitch, 0.26) + SoftNoise(0.26, side).Band(2600) * 0.3)
            .Low((3800, 900, 0.16))
            .Shape(0.008, 0.04, 0.2) * 0.6;

    /// <summary>
    /// One tone is filtered three times, so Low and Band must leave their input as it is. The upper
    /// limit moves with the pitch, but the bands at 430 and 1250 stay put, like the resonances of a
    /// wooden body.
    /// </summary>
    static Sound BowCello(double pitch, double seconds, int side)
    {
        var length = seconds + 0.3;
        var tone = Tone(Saw, Slide.Through((0, pitch * 0.988), (0.07, pitch)).Wobble(5, 0.006, 0.5), length);
        return (tone.Low(pitch * 5) + tone.Band(430, 2) * 0.5 + tone.Band(1250, 2.5) * 0.35).Shape(0.08, Math.Max(0, seconds - 0.08), 0.28) * 0.7;
    }

    /// <summary>
    /// The saws act as vocal cords, the noise as breath, and Mouth turns from Oh to Ah while the
    /// note lasts. Besides the detuning, the sides wobble at different speeds, 5.2 for side 1 and
    /// 4.8 for side 0, so they never move in step for long.
    /// </summary>
    static Sound SingChoir(double pitch, double seconds, int side)
    {
        var length = seconds + 0.6;
        var spread = side == 1 ? 1.004 : 0.996;
        return (
                Tone(Saw, Slide.Through((0, pitch * spread)).Wobble(4.8 + side * 0.4, 0.006, 0.3), length)
                + Tone(Saw, pitch / spread, length)
                + Noise(length, side) * 0.06
            )
                .Mouth(Vowel.Oh, Vowel.Ah, seconds, 1.05)
                .Shape(0.3, Math.Max(0, seconds - 0.3), 0.6) * 1.6;
    }

    /// <summary>
    /// The saw's filter opens until 60 percent of the note and closes over the rest and the tail.
    /// Shape rises for 0.45 seconds, so shorter notes get no level middle part, only a rise and a
    /// fall.
    /// </summary>
    static Sound HoldGlow(double pitch, double seconds, int side)
    {
        var length = seconds + 0.9;
        var spread = side == 1 ? 1.0025 : 0.9975;
        return (
            Tone(Triangle, pitch * spread, length)
            + Tone(Triangle, pitch / spread, length)
            + Tone(Saw, pitch * spread, length).Low(Slide.Through((0, 350), (seconds * 0.6, 1100), (length, 400))) * 0.5
        ).Shape(0.45, Math.Max(0, seconds - 0.45), 0.9);
    }

    /// <summary>
    /// The inner Shape and the 0.55 belong to the sine alone. The sine lasts at least 0.3 seconds,
    /// which takes effect for notes under 0.2, but the outer Shape still damps string and sine
    /// together by the length of the note.
    /// </summary>
    static Sound PluckBass(double pitch, double seconds, int side) =>
        (Struck(Material.Lute, pitch, 1.5).Low(900) + Tone(Sine, pitch, Math.Max(0.3, seconds + 0.1)).Shape(0.004, 0.08, 1.2) * 0.55).Shape(
            0.002,
            seconds * 0.9,
            0.1
        );
}
