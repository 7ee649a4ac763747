namespace Emberway;

public static partial class Audio
{
    static float sfxVolume;
    static float musicVolume;

    /// <summary>The listener's position: the camera of the run.</summary>
    public static Transform? listeningSource_T;

    /// <summary>
    /// The volume of sound effects, from 0 to 1. Sounds that are already playing are set to exactly this volume, without their own factor.
    /// </summary>
    public static float SFXVolume
    {
        get => sfxVolume;
        set
        {
            sfxVolume = value;
            foreach (var source in soundFXSources)
                source.Volume = value;
            if (dialogSource is not null)
                dialogSource.Volume = value;
        }
    }

    /// <summary>The volume of music, from 0 to 1. A running fade continues.</summary>
    public static float MusicVolume
    {
        get => musicVolume;
        set
        {
            musicVolume = value;
            for (var i = 0; i < musicSources.Length; i++)
                SetGain(i, gains[i]);
        }
    }

    /// <summary>Full volume up to the inner radius around the listener, and silence from the outer radius on.</summary>
    public static float DistanceVolume(Transform? t, float baseVol)
    {
        var full = sfxVolume * baseVol;
        if (!t.Exists() || !listeningSource_T.Exists())
            return full;
        var distance = Vector2.Distance(t.Position.Vec2(), listeningSource_T.Position.Vec2());
        if (distance >= data.fallOffMaxRadius)
            return 0;
        return distance <= data.fallOffMinRadius ? full : full * (data.fallOffMaxRadius - distance) / (data.fallOffMaxRadius - data.fallOffMinRadius);
    }
}
