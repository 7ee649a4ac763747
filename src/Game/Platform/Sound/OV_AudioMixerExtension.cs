namespace Emberway;

/// <summary>Sets and reads a mixer's volumes from 0 to 1 instead of in decibels.</summary>
public static class OV_AudioMixerExtension
{
    public static void SetVolumeLinear(this AudioMixer mixer, string paramName, float linearVol) => mixer.SetFloat(paramName, linearVol.LinearToDBVolume());

    /// <summary>Returns 1 when the parameter was never set.</summary>
    public static float GetVolumeLinear(this AudioMixer mixer, string paramName) =>
        mixer.GetFloat(paramName, out var decibels) ? decibels.DBToLinearVolume() : 1;
}
