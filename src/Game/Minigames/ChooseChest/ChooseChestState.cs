namespace Emberway;

public enum ChooseChestState
{
    NotReady = 0,
    Ready = 1,
    RoundOverWaitingForAnimations = 2,
    RoundOver = 3,
    GameOverWaitingForAnimations = 4,
    GameOver = 5,
}
