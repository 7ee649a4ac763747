namespace Emberway;

public class HeroPodiumData
{
    public UIOrvAnimClip[] podiumAnimations = [];
    public UIOrvAnimClip[] classChangeAnimations = [];
    public OrvSprite.HighlightArgs onSelectHighlight = new();
}
