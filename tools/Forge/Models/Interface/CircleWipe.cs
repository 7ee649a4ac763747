namespace Emberway.Forge;

/// <summary>A white sheet with a round hole that nearly reaches its edges: zoomed, the hole closes over a picture.</summary>
public sealed class CircleWipe : Work
{
    const int Size = 512;
    const float Hole = Size / 2f - 4;

    public override void Make(Outputs outputs)
    {
        var sheet = new Picture(Size, Size).Where((x, y) => MathF.Pow(x - Size / 2f, 2) + MathF.Pow(y - Size / 2f, 2) > Hole * Hole, Ink.White);
        outputs.Add("Textures/circle_wipe.png", Png.Colour(sheet));
    }
}
