namespace Emberway;

/// <summary>A sound that is played in a loop until its owner stops it.</summary>
sealed class SoundLoopData
{
    readonly SoundEffectRequest request;
    readonly float basePitch;
    float runningTime;

    public readonly SoundSource source;

    public SoundLoopData(SoundSource source, in SoundEffectRequest request)
    {
        (this.source, this.request, basePitch) = (source, request, request.Pitch);
        source.Clip = request.clip;
        source.Loop = true;
        source.Pitch = request.pitchAdjustingFunction?.Invoke() ?? basePitch;
        source.Volume = Volume;
        source.Play();
    }

    /// <summary>What sounds in the world is silent while the run is paused.</summary>
    float Volume =>
        request.worldSource is not null && Game.IsPaused() ? 0
        : request.volumeAdjustingFunction is { } volume ? volume() * Audio.SFXVolume
        : Audio.DistanceVolume(request.worldSource, request.sound.volume);

    /// <summary>The pitch rises by one step after each repetition of the clip.</summary>
    float CurrentPitch =>
        request.pitchAdjustingFunction?.Invoke() ?? basePitch + request.pitchDelta * MathF.Floor(runningTime / request.clip.Length) / source.Pitch;

    /// <summary>Returns false when the loop has ended.</summary>
    public bool Tick(float dt)
    {
        runningTime += dt;
        source.Volume = Volume;
        if (!request.continuePlaying!(runningTime))
        {
            source.Stop();
            return false;
        }
        source.Pitch = CurrentPitch;
        return true;
    }
}
