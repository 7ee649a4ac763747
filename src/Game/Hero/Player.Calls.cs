namespace Emberway;

/// <summary>What the controller asks of him.</summary>
public sealed partial class Player
{
    public void UseWeapon(bool fromDoubleStrike, bool fromEviscerate, bool fromTripleStrike, bool isFromAutoMode) { }

    public void Block() { }

    /// <summary>He keeps to the middle of the road: whoever asks for another lane is refused.</summary>
    public bool MoveLeftOneLane() => false;

    public bool MoveRightOneLane() => false;

    /// <summary>The player has done something: whoever waits for him starts anew.</summary>
    public void CausedInput() { }
}
