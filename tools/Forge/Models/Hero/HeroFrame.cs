namespace Emberway.Forge;

/// <summary>Everything that a picture of the hero depends on; equal ones are drawn once.</summary>
/// <param name="Before">The pose shortly before: cloth and hair still follow it.</param>
/// <param name="From">The poses at which the cut began and of the previous frame; the blade's trail runs along them.</param>
public sealed record HeroFrame(Pose Pose, Pose Before, Cut From, float Turn, float Wind, float Time, Eyes Eyes, bool Unarmed);
