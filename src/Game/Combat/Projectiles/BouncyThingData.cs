namespace Emberway;

public class BouncyThingData
{
    public SoundFXType bounceSoundFX;
    public bool deadFall;
    public float initialYHeight;
    public float initialYVelocity = 0.15f;
    public float speed = 0.75f;
    public float gravity = -0.32f;
    public float coefficientOfRestitution = 0.5f;
    public float finishingBounceTime = 0.05f;
    public float shadowYOffset = -0.26f;
    public Sprite[] shadowSprites = [];
    public float[] shadowDist = [];
}
