namespace Emberway;

public static partial class AttribAdditions
{
    /// <summary>How an attribute's number is written: with how many decimals, and whether it holds points of a hundred or a fraction.</summary>
    public enum Type
    {
        FlatOneD = 0,
        FlatTwoD = 1,
        FlatNoD = 2,
        Percent100OneD = 3,
        Percent100NoD = 4,
        Percent1TwoD = 5,
        Percent1OneD = 6,
        Percent1NoD = 7,
        SecondsOneD = 8,
        SecondsTwoD = 9,
        SecondsNoD = 10,
    }
}
