namespace Emberway;

public static partial class Audio
{
    /// <summary>Starts the requested sounds and releases the sources of finished ones.</summary>
    public static void Tick(float dt)
    {
        if (!initialized)
            return;
        _audioTicker += dt;
        for (var i = 0; i < soundEffectRequests.Count && _availableSources.Count > 0; )
        {
            // The request is removed first, because a loop's callbacks may request further sounds.
            var request = soundEffectRequests[i];
            soundEffectRequests.RemoveAt(i);
            if (request.clip.State == AudioClipState.Loaded && IsDue(request.sound))
                Start(request);
        }
        FreeSilentSources();
        TickLoops(dt);
    }

    /// <summary>Drops a sound that is requested again too soon: the same sound several times at once would only be louder.</summary>
    static bool IsDue(SoundFXDef sound) => _audioTicker - _lastPlayed.GetValueOrDefault(sound.type) >= sound.minimumTimeSinceLastPlay;

    static void Start(in SoundEffectRequest request)
    {
        var source = _availableSources.Dequeue();
        if (request.continuePlaying is not null)
        {
            _loopingSources.Add(new SoundLoopData(source, request));
        }
        else
        {
            _unavailableSources.Add(source);
            source.Clip = request.clip;
            source.Loop = false;
            source.Volume = DistanceVolume(request.worldSource, request.sound.volume);
            source.Pitch = request.Pitch;
            source.PlayDelayed(request.delay);
        }
        _lastPlayed[request.sound.type] = _audioTicker;
    }

    static void FreeSilentSources()
    {
        for (var i = 0; i < _unavailableSources.Count; )
        {
            if (_unavailableSources[i].IsPlaying)
            {
                i++;
                continue;
            }
            _availableSources.Enqueue(_unavailableSources[i]);
            _unavailableSources.RemoveAt(i);
        }
    }

    static void TickLoops(float dt)
    {
        for (var i = 0; i < _loopingSources.Count; )
        {
            if (_loopingSources[i].Tick(dt))
            {
                i++;
                continue;
            }
            _availableSources.Enqueue(_loopingSources[i].source);
            _loopingSources.RemoveAt(i);
        }
    }
}
