namespace Emberway;

/// <summary>The volumes of a mixer from 0 to 1, in place of decibels.</summary>
public static class OV_AudioMixerExtension
{
    public static void SetVolumeLinear(this AudioMixer mixer, string paramName, float linearVol) => mixer.SetFloat(paramName, linearVol.LinearToDBVolume());

    /// <summary>1 for a name that was never set.</summary>
    public static float GetVolumeLinear(this AudioMixer mixer, string paramName) =>
        mixer.GetFloat(paramName, out var decibels) ? decibels.DBToLinearVolume() : 1;
}
