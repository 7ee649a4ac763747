namespace Emberway.Forge;

/// <summary>The heads of the hero's super forms.</summary>
public sealed partial class UI
{
    private const int PowerSize = 24;

    private void Powers()
    {
        foreach (
            var (name, form) in (ReadOnlySpan<(string, SuperForm)>)
                [("adventurer", new DawnSpirit()), ("warrior", new FurySpirit()), ("mage", new AstralSpirit()), ("rogue", new ShadeSpirit())]
        )
            Sprite($"super_icon_{name}", () => form.Portrait(PowerSize));
    }
}
