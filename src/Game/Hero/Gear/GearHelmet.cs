namespace Emberway;

/// <summary>A helmet, or the hair of who wears none.</summary>
public sealed class GearHelmet : Gear;
