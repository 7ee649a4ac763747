namespace Emberway;

/// <summary>Pressure plates in the road, one on each lane. The plate that the hero steps on is the choice.</summary>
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

    /// <summary>The secret towards which a correct step counts.</summary>
    public SessionSecretType secretType;
    public SoundFXType positiveSoundOverride;

    /// <summary>Whether the hero stepped on the correct plate; read by conditions.</summary>
    public bool correctChoice;
    public bool wrongChoice;

    public override SceneObject? Spawn() => Game.CreateSwitch(this, WorldPos).Object;
}
