/*
 * Turns the playing clips into the device's float samples. Start, Change and Stop edit the voice
 * list, while Fill mixes each voice through Add and then limits the sum. Both threads share the
 * list and the voices' fields, so these are used under door. Fill takes door first and a clip's
 * Reading lock inside it; taking them in the opposite order elsewhere could deadlock.
 */
using System.Runtime.InteropServices;

namespace Emberway.Engine;

/// <summary>
/// Mixes all voices into one stream of left and right samples. The game's thread starts and changes voices, the sound device's thread reads samples.
/// </summary>
public sealed class Mixer(int rate) : ISoundDevice
{
    /// <summary>Sudden changes of volume are audible as clicks, so they are spread over this many samples.</summary>
    const float Fade = 256;

    /// <summary>Volumes up to this level stay unchanged; higher ones, from many voices at once, are compressed into the rest.</summary>
    const float Knee = 0.7f;

    readonly Lock door = new();
    readonly List<Voice> voices = [];

    sealed class Voice(int id, AudioClip clip, float volume)
    {
        public readonly int Id = id;
        public readonly AudioClip Clip = clip;
        public float Volume = volume;
        /// <summary>
        /// The volume now heard, which Add moves towards Volume. It begins at the full volume, so a
        /// sound's attack isn't softened.
        /// </summary>
        public float Loudness = volume;
        public float Pitch;
        public bool Loop;
        public bool Ending;
        /// <summary>
        /// The position in frames, with a fraction when resampling; -1 marks a voice that Fill must
        /// remove.
        /// </summary>
        public double Place;
    }

    public int Playing
    {
        get
        {
            lock (door)
                return voices.Count;
        }
    }

    public void Start(int voice, AudioClip clip, float volume, float pitch, bool loop)
    {
        lock (door)
        {
            // The old voice with this id stays in the list to fade out beside the new one; Find
            // skips it because it is ending.
            End(voice);
            voices.Add(new Voice(voice, clip, volume) { Pitch = pitch, Loop = loop });
        }
    }

    public void Change(int voice, float volume, float pitch, bool loop)
    {
        lock (door)
        {
            if (Find(voice) is { } found)
                (found.Volume, found.Pitch, found.Loop) = (volume, pitch, loop);
        }
    }

    public void Stop(int voice)
    {
        lock (door)
            End(voice);
    }

    void End(int voice)
    {
        if (Find(voice) is not { } found)
            return;
        found.Ending = true;
        found.Volume = 0;
    }

    Voice? Find(int voice) => voices.Find(item => item.Id == voice && !item.Ending);

    /// <summary>Overwrites the buffer with the next samples: left, right, left, right.</summary>
    public void Fill(Span<float> buffer)
    {
        buffer.Clear();
        lock (door)
        {
            foreach (var voice in voices)
            {
                lock (voice.Clip.Reading)
                    Add(voice, buffer);
            }
            // The comparison with 0 works because the last step of a fade adds exactly what is
            // left.
            voices.RemoveAll(static voice => voice.Place < 0 || voice is { Ending: true, Loudness: 0 });
        }
        foreach (ref var sample in buffer)
        {
            // A sum of 1.0 exceeds the knee by 0.3 and becomes 0.7 + 0.3 × tanh(1), about 0.93.
            var excess = MathF.Abs(sample) - Knee;
            if (excess > 0)
                sample = MathF.CopySign(Knee + (1 - Knee) * MathF.Tanh(excess / (1 - Knee)), sample);
        }
    }

    void Add(Voice voice, Span<float> buffer)
    {
        var samples = voice.Clip.Samples;
        var (channels, frames) = (voice.Clip.Wave.Channels, voice.Clip.Wave.Frames);
        // A disposed clip has no samples. Leaving here also keeps frames above zero for the
        // remainder below.
        if (samples.IsEmpty)
        {
            voice.Place = -1;
            return;
        }
        // Clip frames per output frame: a 22050 Hz clip on a 44100 Hz device advances by 0.5 at
        // pitch 1.
        var step = (double)voice.Clip.Wave.Rate / rate * voice.Pitch;
        foreach (ref var pair in MemoryMarshal.Cast<float, (float Left, float Right)>(buffer))
        {
            if (voice.Place >= frames)
            {
                if (!voice.Loop)
                {
                    voice.Place = -1;
                    return;
                }
                // The remainder keeps the overshoot, so a loop doesn't drift.
                voice.Place %= frames;
            }
            var at = (int)voice.Place;
            var next =
                at + 1 < frames ? at + 1
                : voice.Loop ? 0
                : at;
            var between = (float)(voice.Place - at);
            voice.Loudness += Math.Clamp(voice.Volume - voice.Loudness, -1 / Fade, 1 / Fade);
            var scale = voice.Loudness / 32768;
            pair.Left += (samples[at * channels] * (1 - between) + samples[next * channels] * between) * scale;
            // With one channel the offset is 0, so both sides get the same sample.
            pair.Right += (samples[at * channels + channels - 1] * (1 - between) + samples[next * channels + channels - 1] * between) * scale;
            voice.Place += step;
        }
    }
}
