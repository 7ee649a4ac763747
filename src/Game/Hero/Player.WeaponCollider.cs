namespace Emberway;

/// <summary>A swing hurts what its weapon touches, frame by frame.</summary>
public sealed partial class Player
{
    const string WeaponTag = "playerWeapon";
    const string EnemyTag = "enemy";
    const int NoFrame = -1;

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

    /// <summary>The clip in which the weapon hits; none while an ability or a super form does.</summary>
    string? swingClip;

    /// <summary>Each strike has its number: a thing on the road takes each of them once.</summary>
    public int weaponSwingId;

    bool _isNormalAttack => swingClip is not null;

    void PrepareWeaponCollider()
    {
        _weaponColliderObject = new SceneObject("WeaponCollider", Transform) { Tag = WeaponTag };
        _weaponColliderObject.SetActive(false);
        _weaponBoxCollider = _weaponColliderObject.Add<BoxCollider2D>();
        _weaponCircleCollider = _weaponColliderObject.Add<CircleCollider2D>();
    }

    /// <summary>A clip without such places strikes nothing.</summary>
    public void SetWeaponColliderInfo(string animationName, Func<Monster, bool> collisionCallback) =>
        Arm(_weaponColliderData?.GetAnimation(animationName)?.frames, collisionCallback);

    /// <summary>Ends the swing under way, which would otherwise disarm the ability as soon as its own clip is seen to be over.</summary>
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

    /// <summary>Once a frame of the clip, however long it is shown.</summary>
    void TestWeaponHits()
    {
        // A guard or a spell has cut the swing short: its frames must not strike in the weapon's name.
        if (_isNormalAttack && (CurrentAnimation != swingClip || !Body_T.Object.ActiveSelf))
            ClearWeaponColliderInfo();
        if (_weaponColliderFrames is not { } frames)
            return;
        var shown = (IsSuperActive() ? Super_OrvAnimator : Weapon_OrvAnimator).FrameIndex;
        if (shown == _currentWeaponFrame)
            return;
        _currentWeaponFrame = shown;
        var frame = frames[Math.Clamp(shown, 0, frames.Length - 1)];
        SetColliderFromFrame(frame);
        if (frame.boxCollider.enabled || frame.circleCollider.enabled)
            StrikeMonsters();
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

    /// <summary>Each strike takes a monster once; one that hasn't taken it may be tried again on a later frame.</summary>
    public void WeaponHitMonster(Monster monster)
    {
        if (!monster.IsAlive() || _hitMonsters.ContainsKey(monster.instanceId) || _weaponCollisionCallback?.Invoke(monster) != true)
            return;
        totalHitMonstersInAttack++;
        _hitMonsters[monster.instanceId] = monster;
        CountHit();
        if (_isNormalAttack && HasAttribVal(Attrib.CompoundEffect))
            monster.AddStatusEffect(new StatusEffect(StatusEffectType.Amplify, this, GetLevel()));
    }

    /// <summary>Things of the road count as monsters do.</summary>
    public void CountHit()
    {
        comboAttack.Hit();
        attackChain.Hit();
    }

    /// <summary>A monster stays amplified only while every strike meets it.</summary>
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

    /// <summary>The swing is over. True when it has met a monster.</summary>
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
        SetShadowLocalY(SHADOW_DEFAULT_LOCAL_Y);
        PlaceSpecialAttack(0);
        return hit;
    }
}
