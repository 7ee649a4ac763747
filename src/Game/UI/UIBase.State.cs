namespace Emberway;

public abstract partial class UIBase
{
    public enum State
    {
        Active = 0,
        NotActive = 1,
        TransIn = 2,
        TransOut = 3,
    }
}
