namespace Emberway.Forge;

public enum Eyes
{
    Open,
    Closed,
    Happy,
    Dazed,
}
