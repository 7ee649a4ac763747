namespace Emberway.Forge;

/// <summary>Writes the hero's clips for the body, the gear and the weapons.</summary>
public sealed class HeroClips : Work
{
    // The weapon's order is -2, beneath the body; adding this lifts it above the helmet, which has 3.
    private const int OverAll = 6;

    private const int SmallShake = 1;

    public override void Make(Outputs outputs)
    {
        var body = new ClipBundle("Animations/character");
        var weapon = new ClipBundle("Animations/Weapons/4");
        foreach (var clip in HeroMoves.Clips)
        {
            body.Add(Convert(clip, false));
            weapon.Add(Convert(clip, true));
        }
        body.Write(outputs);
        weapon.Write(outputs);
    }

    private static Clip Convert(HeroClip source, bool weapon)
    {
        var clip = new Clip(source.Name, source.Loops);
        if (source.Holds)
            clip.Hold();
        for (var i = 0; i < source.Beats.Length; i++)
        {
            var beat = source.Beats[i];
            clip.Frames.Add(
                new ClipFrame
                {
                    Steps = beat.Steps,
                    Frame = weapon && beat.Unarmed ? -1 : source.Frames[i],
                    Enter = weapon ? beat.WeaponOn : beat.On,
                    Shake = beat is { Smashes: true, Unarmed: false } && !weapon ? SmallShake : 0,
                    SortOrder = weapon && HeroMoves.IsWeaponInFront(HeroMoves.Frames[source.Frames[i]]) ? OverAll : 0,
                }
            );
        }
        return clip;
    }
}
