namespace Emberway;

/// <summary>Everything that sounds. These are the player's volumes, from 0 to 1.</summary>
public static partial class Audio
{
    public static float MusicVolume { get; set; } = 1;

    public static float SFXVolume { get; set; } = 1;
}
