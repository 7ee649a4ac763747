namespace Emberway;

/// <summary>The table of clips.</summary>
public sealed partial class UIOrvAnimator
{
    public void AddClip(string key, UIOrvAnimClip added) => clips.Add(key, added);

    public void AddClipsIfNotNull(string[] keys, UIOrvAnimClip?[] added)
    {
        flipX = flipY = false;
        if (keys.Length != added.Length)
            return;
        for (var i = 0; i < keys.Length; i++)
        {
            if (added[i] is { } found)
                AddClip(keys[i], found);
        }
    }

    public void RemoveClip(string key) => clips.Remove(key);

    public bool HasClip(string key) => clips.ContainsKey(key);

    public UIOrvAnimClip? GetClip(string key) => clips.TryGetValue(key, out var found) ? found : null;

    public void ClearClips()
    {
        clips.Clear();
        clip = null;
    }
}
