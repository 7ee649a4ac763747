namespace Emberway;

/// <summary>
/// An altar in Birandi's arena. While she calls its animal, the player can silence the altar with taps; otherwise she wears the animal's shroud for a
/// while.
/// </summary>
public sealed class AnimalAlter
{
    public enum Animal
    {
        Bear = 0,
        Zu = 1,
        Warg = 2,
    }

    public const int FACE_ANIM_START_IDLE = 0;
    public const int FACE_ANIM_END = 1;
    public const int FACE_ANIM_CANCEL = 2;
    public const int FACE_ANIM_ACTIVATE = 3;
    public const int FACE_ANIM_ACTIVE_IDLE = 4;

    const int Silent = 0;
    const int Called = 1;

    public Monster sourceMonster = null!;
    public Animal animal;
    public Bounds bounds;
    public GenEffectType faceEffectType = GenEffectType.None;
    public float faceTimeLeft;
    public StatusEffectType statusEffectType = StatusEffectType.None;
    public int clickHP;
    public int currentHP;

    /// <summary>The current call has been silenced.</summary>
    public bool dead;

    Living<GenEffect> prop;
    Living<GenEffect> faceEffect;

    /// <summary>The position of the altar's face.</summary>
    public Vector2 FacePlace => new(bounds.Center.X, bounds.Max.Y);

    /// <summary>Returns null when the arena has no such altar.</summary>
    public static AnimalAlter? Create(
        GenEffectType propType,
        Animal type,
        int clickHealth,
        Dictionary<Animal, AnimalAlter> dic,
        List<AnimalAlter> list,
        StatusEffectType statusEffectType,
        Monster source
    )
    {
        if (Game.GetPropOfType(propType) is not { dead: false } stone)
            return null;
        var alter = new AnimalAlter
        {
            prop = stone,
            animal = type,
            clickHP = clickHealth,
            statusEffectType = statusEffectType,
            sourceMonster = source,
            bounds = stone.SpriteRenderer.Bounds,
        };
        stone.AddRandomClips();
        alter.PlayIdleAnim();
        dic[type] = alter;
        list.Add(alter);
        return alter;
    }

    public void PlayAnimIndex(int index) => prop.Value?.PlayClipIndex(index);

    /// <summary>True while the altar's animal is being called and taps have an effect.</summary>
    public bool IsCalled => !dead && currentHP > 0;

    public void PlayIdleAnim()
    {
        currentHP = 0;
        PlayAnimIndex(Silent);
    }

    public void PlayActiveAnim()
    {
        (dead, currentHP) = (false, clickHP);
        PlayAnimIndex(Called);
    }

    public void CheckPlayerClick()
    {
        if (dead || !Game.ClickingWithinBounds(bounds, out var place))
            return;
        Game.CreateLargeDustParticles(3, place, place - Vector2.UnitY);
        CameraController.TinyScreenShake();
        currentHP--;
        if (currentHP > 0)
            return;
        dead = true;
        PlayIdleAnim();
    }

    public void KillFace() => GenEffect.IfNotNullKill(ref faceEffect);

    /// <summary>The animal has been called: its face burns above the altar as long as the shroud lasts.</summary>
    public void SetFaceAndTimeLeft(GenEffect face)
    {
        KillFace();
        faceEffect = face;
        faceTimeLeft = 0;
        if (statusEffectType != StatusEffectType.None)
        {
            var shroud = new StatusEffect(statusEffectType, sourceMonster, sourceMonster.level);
            sourceMonster.AddStatusEffect(shroud);
            faceTimeLeft = shroud.totalDuration;
        }
        faceEffectType = face.currentDef!.type;
        face.Transform.Position = new Vector3(FacePlace, 0);
        face.PlayClipIndex(FACE_ANIM_ACTIVATE, 0, () => face.PlayClipIndex(FACE_ANIM_ACTIVE_IDLE, 0));
    }

    public void Tick(float dt)
    {
        if (Game.DecrementTimer(ref faceTimeLeft, dt) && faceEffect.Value is { } face)
            face.PlayClipIndex(FACE_ANIM_END, 0, KillFace);
    }

    public void Kill() => GenEffect.IfNotNullKill(ref prop);
}
