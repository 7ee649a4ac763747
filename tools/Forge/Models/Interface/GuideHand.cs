namespace Emberway.Forge;

/// <summary>
/// A white sheet with a small round hole in its middle, over the thing that the player should touch. The game stretches the sheet's edge over the
/// rest of the screen.
/// </summary>
public sealed class GuideHand : Work
{
    const int Size = 64;
    const float Hole = 15.5f;

    public override void Make(Outputs outputs)
    {
        var sheet = new Picture(Size, Size).Where((x, y) => MathF.Pow(x - Size / 2f + 0.5f, 2) + MathF.Pow(y - Size / 2f + 0.5f, 2) > Hole * Hole, Ink.White);
        outputs.Add("Textures/guide_hand.png", Png.Colour(sheet));
    }
}
