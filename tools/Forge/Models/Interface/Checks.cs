namespace Emberway.Forge;

/// <summary>The chequered background of the hub's pages. The picture contains many checks, so that a few copies cover a page.</summary>
public sealed class Checks : Work
{
    const int Size = 64;
    const int Check = 4;

    public override void Make(Outputs outputs)
    {
        var ground = new Picture(Size, Size).Paint((x, y) => ((int)x / Check + (int)y / Check) % 2 == 0 ? Ramps.Navy[1] : Ramps.Navy[2]);
        outputs.Add("Textures/checks.png", Png.Colour(ground));
    }
}
