namespace Emberway.Forge;

public enum Wave
{
    Sine,
    Triangle,
    Saw,
    Square,
    Pulse,
}
