using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A piece of gear that the hero wears or holds. Its number is the id of the game's gear definition.</summary>
public abstract class Gear(int id, string kind) : HeroLayer
{
    protected const int IconSize = 24;

    /// <summary>The pose for icons: standing still, with the arms a little apart.</summary>
    protected static readonly HeroFrame Mannequin = new(
        new Pose { RightHand = V(0.5f, -0.8f, 0), LeftHand = V(0.5f, -0.8f, 0) },
        new Pose { RightHand = V(0.5f, -0.8f, 0), LeftHand = V(0.5f, -0.8f, 0) },
        default,
        0,
        0,
        0,
        Eyes.Open,
        true
    );

    public int Id => id;

    protected override string Path => $"Sprites/Gear/{kind}/{id}_alpha8";

    protected override Palette MakePalette()
    {
        var palette = new Palette($"{id}_palette");
        foreach (var look in GearLooks.All.Where(look => look.Model == id))
            palette.Row(look.Colours);
        if (id == GearLooks.FirstTunic)
        {
            foreach (var colours in GearLooks.FirstTunics)
                palette.Row(colours);
        }
        return palette;
    }

    /// <summary>The icon in the bag, 24 x 24.</summary>
    public abstract Picture Icon();
}
