namespace Emberway;

/// <summary>An animator's clips by key.</summary>
public sealed class SDictionaryStringOrvAnimationClip : SerializableDictionary<string, OrvAnimationClip?>;
