namespace Emberway;

/// <summary>The hub's main screen.</summary>
public sealed partial class ScreenGame : UIBase
{
    public override bool SceneCanBeClicked() => false;
}
