namespace Emberway;

/// <summary>A tip for a place that the player sees for the first time: its speaker and lines.</summary>
public sealed record TipDef(TipType type, Character introCharacter, string[] introTokens, TipFlags flags = TipFlags.None);
