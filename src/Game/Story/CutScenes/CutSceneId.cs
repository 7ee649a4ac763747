namespace Emberway;

public enum CutSceneId
{
    NotTracked = 0,
    GobboGates = 1,
    DoomPortal = 2,
    BackToTheHills = 3,
    ZaruPosession = 4,
    EmberprintTut = 5,
    COUNT = 6,
}
