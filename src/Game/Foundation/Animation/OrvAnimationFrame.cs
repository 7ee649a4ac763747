using System.Text.Json.Serialization;

namespace Emberway;

public struct OrvAnimationFrame
{
    public Sprite? sprite;

    /// <summary>The index in the wearer's sheet, if it has one; -1 shows nothing.</summary>
    public int frame;

    public float time;

    /// <summary>How transparent the sprite becomes; a negative value doesn't change it.</summary>
    public float alpha;

    public bool flipX;
    public bool flipY;
    public Vector2 offset;
    public float rotation;
    public int sortOrderOffset;
    public OrvAnimationFrameData enterData;
    public OrvAnimationFrameData exitData;
    public SoundFXType soundEffect;
    public CameraShakeType camShakeType;

    [JsonIgnore]
    public Action? onShowCallback;

    public Vector2 colliderOffset;
    public float colliderRadius;
}
