namespace Emberway.Forge;

/// <summary>
/// A white sheet with a hole over the element that the player should touch. The game stretches the hole to the element's size, and the sheet's edge
/// over the rest of the screen.
/// </summary>
public sealed class GuideHand : Work
{
    const int Size = 4;

    public override void Make(Outputs outputs)
    {
        var sheet = new Picture(Size, Size).Frame(0, 0, Size, Size, Ink.White);
        outputs.Add("Textures/guide_hand.png", Png.Colour(sheet));
    }
}
