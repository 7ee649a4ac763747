namespace Emberway;

public partial class ScreenSplatterData
{
    public float startScale = 0.5f;
    public float endScale = 1;
    public float scaleTime = 0.5f;
    public float hangTimeMin = 2;
    public float hangTimeMax = 2;
    public float dripTime = 2;
}
