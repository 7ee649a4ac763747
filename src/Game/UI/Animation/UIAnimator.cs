namespace Emberway;

public enum UIAnimator
{
    Clip = 0,
    Legacy = 1,
}
