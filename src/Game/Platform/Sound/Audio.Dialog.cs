namespace Emberway;

/// <summary>The speaker's voice. It has its own source and plays until it is stopped.</summary>
public static partial class Audio
{
    static SoundSource? dialogSource;

    public static void PlayDialog(SoundFXType dialogType)
    {
        if (dialogSource is null || LookupSound(dialogType) is not { } sound || sound.GetClip() is not { } clip)
            return;
        dialogSource.Clip = clip;
        dialogSource.Volume = sfxVolume * sound.volume;
        dialogSource.Pitch = sound.pitch;
        dialogSource.Enabled = true;
        dialogSource.Play();
    }

    public static void StopDialog()
    {
        if (dialogSource is null)
            return;
        dialogSource.Stop();
        dialogSource.Enabled = false;
    }
}
