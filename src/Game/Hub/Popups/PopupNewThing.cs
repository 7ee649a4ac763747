namespace Emberway;

/// <summary>Announces new things one after another.</summary>
public sealed partial class PopupNewThing
{
    public static void TickNewThings(float dt) { }
}
