namespace Emberway;

/// <summary>Plates in the road, one a lane. The one that the hero steps on is the choice.</summary>
public sealed class SwitchNC : NodeComponent
{
    public SwitchType switchType;
    public Vector3 leftLaneLocalPos;
    public Vector3 rightLaneLocalPos;
    public bool isPositiveSwitch = true;
    public bool isSilent;
    public bool leftLane = true;
    public bool centerLane = true;
    public bool rightLane = true;
    public bool leftLaneCorrect;
    public bool centerLaneCorrect;
    public bool rightLaneCorrect;

    /// <summary>A right step counts for it.</summary>
    public SessionSecretType secretType;
    public SoundFXType positiveSoundOverride;

    /// <summary>What the step was; conditions ask for it.</summary>
    public bool correctChoice;
    public bool wrongChoice;

    public override SceneObject? Spawn() => Game.CreateSwitch(this, WorldPos).Object;
}
