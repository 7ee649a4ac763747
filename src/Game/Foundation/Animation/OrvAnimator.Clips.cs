namespace Emberway;

/// <summary>The table of clips.</summary>
public sealed partial class OrvAnimator
{
    /// <summary>For templates: fills the table with all clips of a folder under their names.</summary>
    public string ClipFolder
    {
        set
        {
            var folder = Resources.Load<OrvAnimationClip.ClipFile>(value) ?? throw new ContentException(value, 0, "there are no clips");
            foreach (var name in folder.Keys)
                AddClip(name, Resources.Load<OrvAnimationClip>($"{value}/{name}"));
        }
    }

    public void AddClip(string key, OrvAnimationClip? added) => clips.Add(key, added);

    public void AddClipsIfNotNull(string[] keys, OrvAnimationClip?[] added)
    {
        flipX = flipY = false;
        if (keys.Length != added.Length)
            return;
        for (var i = 0; i < keys.Length; i++)
        {
            if (added[i] is not null)
                AddClip(keys[i], added[i]);
        }
    }

    /// <summary>Adds the clips to an animator behind and one in front of the hero, so that both have the same keys.</summary>
    public static void AddBgFgClips(string[] keys, List<FgBgClips> pairs, OrvAnimator background, OrvAnimator foreground)
    {
        background.clips.Clear();
        foreground.clips.Clear();
        if (keys.Length != pairs.Count)
            return;
        for (var i = 0; i < keys.Length; i++)
        {
            background.AddClip(keys[i], pairs[i].bg);
            foreground.AddClip(keys[i], pairs[i].fg);
        }
    }

    public void RemoveClip(string key) => clips.Remove(key);

    public bool HasClip(string key) => clips.ContainsKey(key);

    public OrvAnimationClip? GetClip(string key) => clips.TryGetValue(key, out var found) ? found : null;

    public void ClearClips()
    {
        clips.Clear();
        clip = null;
    }

    /// <summary>For tools: plays the current clip, which becomes the only one in the table.</summary>
    public void PlayFromEditor()
    {
        if (clip is not { } shown)
            return;
        ClearClips();
        AddClip(shown.Name, shown);
        PlayAnimationName(shown.Name);
    }

    /// <summary>Adds the hero's clips. For a missing one the key is left out.</summary>
    public static void AppendPlayerAnimations(OrvAnimator animator, string folder)
    {
        for (var animation = PlayerAnimations.FrontIdle; animation < PlayerAnimations.COUNT; animation++)
        {
            var key = animation.ToString();
            if (AnimationCache.GetClip($"{folder}/{key}") is { } found)
                animator.AddClip(key, found);
        }
    }
}
