namespace Emberway;

/// <summary>What a guild service answers to a player whom the guild has removed.</summary>
public sealed class NotInGuildResponse : BaseServerResponse
{
    public bool notInGuild;
}
