namespace Emberway;

public partial class ActivationFrame : CutSceneKeyFrame
{
}
