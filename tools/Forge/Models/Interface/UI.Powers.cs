namespace Emberway.Forge;

/// <summary>The portraits of the hero's super forms.</summary>
public sealed partial class UI
{
    const int PowerSize = 24;

    void Powers()
    {
        foreach (
            var (name, form) in (ReadOnlySpan<(string, SuperForm)>)
                [("adventurer", new DawnSpirit()), ("warrior", new FurySpirit()), ("mage", new AstralSpirit()), ("rogue", new ShadeSpirit())]
        )
            Sprite($"super_icon_{name}", () => form.Portrait(PowerSize));
        Sprite("class_face_adventurer", () => Face([], new Tousled()));
        Sprite("class_face_warrior", () => Face(GearLooks.FirstTunics[0], new HornedHelm()));
        Sprite("class_face_mage", () => Face(GearLooks.FirstTunics[1], new WizardHat()));
        Sprite("class_face_rogue", () => Face(GearLooks.FirstTunics[2], new NightWrap()));
    }

    /// <summary>The hero's face with the tunic and the typical headgear of a class.</summary>
    static Picture Face((Ramp From, Ramp To)[] tunic, HeroLayer head)
    {
        var frame = HeroMoves.Frames[HeroMoves.Clips.First(clip => clip.Name == "FrontIdle").Frames[0]];
        var whole = new HeroBody().Draw(frame).Stamp(new TravellersTunic().Draw(frame).Recoloured(tunic), 0, 0).Stamp(head.Draw(frame), 0, 0);
        return whole.Crop(Hero.PivotX - PowerSize / 2, whole.Bounds().Y, PowerSize, PowerSize);
    }
}
