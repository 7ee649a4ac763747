namespace Emberway;

public class ActivationFrame : CutSceneKeyFrame { }
