namespace Emberway;

public enum CameraShakeType
{
    None = 0,
    Small = 1,
    Medium = 2,
    Large = 3,
}
