/*
 * Describes one played note as an immutable value, timed in beats, not seconds.
 */
namespace Emberway.Forge;

public readonly record struct Note(Player Player, double Beat, double Beats, int Key, double Strength);
