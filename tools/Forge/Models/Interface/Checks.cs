namespace Emberway.Forge;

/// <summary>The chequered ground behind the hub's pages. It is larger than one check, so that few pieces cover a page.</summary>
public sealed class Checks : Work
{
    private const int Size = 64;
    private const int Check = 4;

    public override void Make(Outputs outputs)
    {
        var ground = new Picture(Size, Size).Paint((x, y) => ((int)x / Check + (int)y / Check) % 2 == 0 ? Ramps.Navy[1] : Ramps.Navy[2]);
        outputs.Add("Textures/checks.png", Png.Colour(ground));
    }
}
