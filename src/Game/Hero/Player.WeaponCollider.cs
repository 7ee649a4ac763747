namespace Emberway;

/// <summary>The hit area of a swing, frame by frame.</summary>
public sealed partial class Player
{
    const string WeaponTag = "playerWeapon";
    const string EnemyTag = "enemy";
    const int NoFrame = -1;
    const float DustSpeed = 1.4f;

    static readonly Collider2D[] struck = new Collider2D[100];

    SceneObject _weaponColliderObject = null!;
    BoxCollider2D _weaponBoxCollider = null!;
    CircleCollider2D _weaponCircleCollider = null!;
    WeaponColliderData? _weaponColliderData;
    WeaponColliderFrame[]? _weaponColliderFrames;
    Func<Monster, bool>? _weaponCollisionCallback;
    readonly Dictionary<int, Monster> _hitMonsters = [];
    int totalHitMonstersInAttack;
    int _currentWeaponFrame = NoFrame;

    /// <summary>The clip in which the weapon hits; null while an ability or a super form strikes.</summary>
    string? swingClip;

    /// <summary>The number of the current strike: an object on the road takes each strike once.</summary>
    public int weaponSwingId;

    /// <summary>True once the current swing has touched a monster or an object on the road.</summary>
    public bool swingTouches;

    /// <summary>How far ahead the blade reaches while it cuts.</summary>
    Vector2? cutPlace;

    bool _isNormalAttack => swingClip is not null;

    void PrepareWeaponCollider()
    {
        _weaponColliderObject = new SceneObject("WeaponCollider", Transform) { Tag = WeaponTag };
        _weaponColliderObject.SetActive(false);
        _weaponBoxCollider = _weaponColliderObject.Add<BoxCollider2D>();
        _weaponCircleCollider = _weaponColliderObject.Add<CircleCollider2D>();
    }

    /// <summary>A clip without hit areas hits nothing.</summary>
    public void SetWeaponColliderInfo(string animationName, Func<Monster, bool> collisionCallback) =>
        Arm(_weaponColliderData?.GetAnimation(animationName)?.frames, collisionCallback);

    /// <summary>Ends the current swing, whose end would otherwise also end the ability's hit area.</summary>
    public void SetAbilityColliderInfo(PlayerAnimations animation, Func<Monster, bool> collisionCallback)
    {
        ClearWeaponColliderInfo();
        Arm(DefManager.GetGlobalGearValues().GetAbilityColliderData(animation)?.frames, collisionCallback);
    }

    public void SetSuperAbilityColliderInfo(PlayerSuperAnimations animation, Func<Monster, bool> collisionCallback) =>
        Arm(DefManager.GetGlobalGearValues().GetSuperAbilityColliderData(animation)?.frames, collisionCallback);

    void Arm(WeaponColliderFrame[]? frames, Func<Monster, bool> collisionCallback)
    {
        if (frames is not [var first, ..])
            return;
        _weaponColliderFrames = frames;
        _weaponCollisionCallback = collisionCallback;
        swingTouches = false;
        SetColliderFromFrame(first);
    }

    public void SetColliderFromFrame(WeaponColliderFrame frame)
    {
        var (box, circle) = (frame.boxCollider, frame.circleCollider);
        _weaponBoxCollider.Enabled = box.enabled;
        _weaponBoxCollider.Size = new Vector2(box.width, box.height);
        _weaponBoxCollider.Offset = new Vector2(box.offsetX, box.offsetY);
        _weaponCircleCollider.Enabled = circle.enabled;
        _weaponCircleCollider.Radius = circle.radius;
        _weaponCircleCollider.Offset = new Vector2(circle.offsetX, circle.offsetY);
        _weaponColliderObject.Transform.LocalRotation = box.angle;
        _weaponColliderObject.SetActive(true);
        SetShadowLocalY(frame.freezeShadow ? SHADOW_DEFAULT_LOCAL_Y : Body_T.LocalPosition.Y + SHADOW_DEFAULT_LOCAL_Y);
        PlaceSpecialAttack(Body_T.LocalPosition.Y);
        if (!frame.additionalHit)
            return;
        ClearHitMonsters();
        weaponSwingId++;
    }

    /// <summary>Tests once per frame of the clip, however long the frame is shown.</summary>
    void TestWeaponHits()
    {
        // A guard or a spell has interrupted the swing: its frames must not hit.
        if (_isNormalAttack && (CurrentAnimation != swingClip || !Body_T.Object.ActiveSelf))
            ClearWeaponColliderInfo();
        if (_weaponColliderFrames is not { } frames)
            return;
        var shown = (IsSuperActive() ? Super_OrvAnimator : Weapon_OrvAnimator).FrameIndex;
        if (shown == _currentWeaponFrame)
            return;
        _currentWeaponFrame = shown;
        var frame = frames[Math.Clamp(shown, 0, frames.Length - 1)];
        if (cutPlace is { } place && !frame.boxCollider.enabled && !frame.circleCollider.enabled)
            EndCut(place);
        SetColliderFromFrame(frame);
        if (!frame.boxCollider.enabled && !frame.circleCollider.enabled)
            return;
        cutPlace = frame.boxCollider.enabled
            ? _weaponBoxCollider.Center.AddY(_weaponBoxCollider.WorldSize.Y / 2)
            : _weaponCircleCollider.Center.AddY(_weaponCircleCollider.Radius);
        StrikeMonsters();
    }

    /// <summary>A swing that has touched nothing stirs up dust and sounds empty, so that the player sees that it was too far away.</summary>
    void EndCut(Vector2 place)
    {
        cutPlace = null;
        if (!_isNormalAttack || swingTouches)
            return;
        Game.CreateGenEffect(place, GenEffectType.LargeDust, speedMultiplier: DustSpeed);
        Audio.PlaySound(SoundFXType.AttackSwingMiss);
    }

    void StrikeMonsters()
    {
        for (var i = ActorFactory.activeMonsterList.Count - 1; i >= 0; i--)
        {
            var monster = ActorFactory.activeMonsterList[i];
            if (monster.IsAlive() && monster.hitCircles.circleColliders.Exists(TouchesWeapon))
                WeaponHitMonster(monster);
        }
        if (_weaponBoxCollider.Enabled)
            Strike(
                Physics.OverlapBox(
                    _weaponBoxCollider.Center,
                    _weaponBoxCollider.WorldSize,
                    _weaponBoxCollider.Transform.Rotation,
                    struck,
                    Physics.AllLayers,
                    EnemyTag
                )
            );
        if (_weaponCircleCollider.Enabled)
            Strike(Physics.OverlapCircle(_weaponCircleCollider.Center, _weaponCircleCollider.Radius, struck, Physics.AllLayers, EnemyTag));
    }

    bool TouchesWeapon(CircleCollisionObj circle) =>
        circle.enabled
        && (
            _weaponBoxCollider.Enabled && _weaponBoxCollider.OverlapsCircle(circle.worldPos, circle.radius)
            || _weaponCircleCollider.Enabled && _weaponCircleCollider.OverlapsCircle(circle.worldPos, circle.radius)
        );

    void Strike(int count)
    {
        for (var i = 0; i < count; i++)
        {
            if (ActorFactory.GetMonsterByInstanceID(struck[i].Object.InstanceId) is { } monster)
                WeaponHitMonster(monster);
        }
    }

    /// <summary>Each strike hits a monster once; a monster that wasn't affected may be tested again on a later frame.</summary>
    public void WeaponHitMonster(Monster monster)
    {
        swingTouches = true;
        if (!monster.IsAlive() || _hitMonsters.ContainsKey(monster.instanceId) || _weaponCollisionCallback?.Invoke(monster) != true)
            return;
        totalHitMonstersInAttack++;
        _hitMonsters[monster.instanceId] = monster;
        CountHit();
        if (_isNormalAttack && HasAttribVal(Attrib.CompoundEffect))
            monster.AddStatusEffect(new StatusEffect(StatusEffectType.Amplify, this, GetLevel()));
    }

    /// <summary>Objects on the road count as well as monsters.</summary>
    public void CountHit()
    {
        comboAttack.Hit();
        attackChain.Hit();
    }

    /// <summary>A monster keeps its damage bonus only while every strike hits it.</summary>
    public void ClearHitMonsters()
    {
        if (_isNormalAttack && HasAttribVal(Attrib.CompoundEffect))
        {
            foreach (var monster in ActorFactory.activeMonsterList)
            {
                if (!_hitMonsters.ContainsKey(monster.instanceId))
                    monster.RemoveStatusEffectType(StatusEffectType.Amplify);
            }
        }
        _hitMonsters.Clear();
    }

    /// <summary>Ends the swing; returns true when it has hit a monster.</summary>
    public bool ClearWeaponColliderInfo()
    {
        var hit = totalHitMonstersInAttack > 0;
        if (_weaponColliderFrames is null)
            return hit;
        ClearHitMonsters();
        swingClip = null;
        _weaponColliderFrames = null;
        _weaponCollisionCallback = null;
        _weaponColliderObject.SetActive(false);
        totalHitMonstersInAttack = 0;
        _currentWeaponFrame = NoFrame;
        cutPlace = null;
        SetShadowLocalY(SHADOW_DEFAULT_LOCAL_Y);
        PlaceSpecialAttack(0);
        return hit;
    }
}
