namespace Emberway;

/// <summary>Who says what about a place that the player sees for the first time.</summary>
public sealed record TipDef(TipType type, Character introCharacter, string[] introTokens, TipFlags flags = TipFlags.None);
