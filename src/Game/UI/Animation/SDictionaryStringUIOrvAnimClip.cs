namespace Emberway;

/// <summary>An interface animator's clips by key.</summary>
public sealed class SDictionaryStringUIOrvAnimClip : SerializableDictionary<string, UIOrvAnimClip>;
