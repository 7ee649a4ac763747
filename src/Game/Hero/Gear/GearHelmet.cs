namespace Emberway;

/// <summary>A helmet, or the hair when no helmet is worn.</summary>
public sealed class GearHelmet : Gear;
