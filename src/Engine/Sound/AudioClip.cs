using System.IO.MemoryMappedFiles;
using System.Runtime.InteropServices;

namespace Emberway.Engine;

public enum AudioClipState
{
    Unloaded,
    Loaded,
    Failed,
}

/// <summary>A sound by path. Its length is known at once; its samples are available after <see cref="Load"/>.</summary>
public sealed unsafe class AudioClip(string name, string file) : IDisposable
{
    /// <summary>Longer clips are streamed from their file.</summary>
    const float LongestInMemory = 15;

    short[] samples = [];
    MemoryMappedFile? mapped;
    MemoryMappedViewAccessor? view;
    byte* mappedSamples;

    /// <summary>Locked while the samples are read or released: the sound device has its own thread.</summary>
    internal readonly Lock Reading = new();

    public string Name { get; } = name;

    public Wave Wave { get; } = Wave.ReadHeader(file);

    /// <summary>The length in seconds at normal speed.</summary>
    public float Length => Wave.Seconds;

    public AudioClipState State { get; private set; }

    public ReadOnlySpan<short> Samples => mappedSamples is null ? samples : new ReadOnlySpan<short>(mappedSamples, Wave.Frames * Wave.Channels);

    public void Load()
    {
        if (State == AudioClipState.Loaded)
            return;
        try
        {
            if (Length > LongestInMemory)
                Map();
            else
                Read();
            State = AudioClipState.Loaded;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            State = AudioClipState.Failed;
            Log.Error($"The sound {Name} can't be read: {error.Message}");
        }
    }

    void Read()
    {
        using var stream = File.OpenRead(file);
        stream.Position = Wave.Start;
        var read = new short[Wave.Frames * Wave.Channels];
        stream.ReadExactly(MemoryMarshal.AsBytes(read.AsSpan()));
        samples = read;
    }

    void Map()
    {
        mapped = MemoryMappedFile.CreateFromFile(file, FileMode.Open, null, 0, MemoryMappedFileAccess.Read);
        view = mapped.CreateViewAccessor(0, 0, MemoryMappedFileAccess.Read);
        byte* start = null;
        view.SafeMemoryMappedViewHandle.AcquirePointer(ref start);
        mappedSamples = start + Wave.Start;
    }

    /// <summary>Sources that still play the clip become silent.</summary>
    public void Dispose()
    {
        lock (Reading)
        {
            samples = [];
            if (mappedSamples is not null)
                view!.SafeMemoryMappedViewHandle.ReleasePointer();
            mappedSamples = null;
            view?.Dispose();
            mapped?.Dispose();
            State = AudioClipState.Unloaded;
        }
    }
}
