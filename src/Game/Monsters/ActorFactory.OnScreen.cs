namespace Emberway;

/// <summary>Makes monsters and keeps those that live.</summary>
public static partial class ActorFactory
{
    public static readonly List<Monster> currentOnScreenMonsters = [];
}
