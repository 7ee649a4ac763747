namespace Emberway;

/// <summary>Chain, leather or cloth.</summary>
public sealed class GearArmor : Gear;
