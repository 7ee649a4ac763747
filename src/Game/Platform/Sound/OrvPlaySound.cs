namespace Emberway;

/// <summary>Lets animations of the interface play sounds.</summary>
public sealed class OrvPlaySound : Component
{
    public void PlaySoundEnum(SoundFXType type) => Audio.PlaySound(type);

    public void PlaySoundId(int type) => Audio.PlaySound((SoundFXType)type);
}
