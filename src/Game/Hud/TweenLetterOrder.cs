namespace Emberway;

public enum TweenLetterOrder
{
    Forward = 0,
    Reverse = 1,
    Random = 2,
}
