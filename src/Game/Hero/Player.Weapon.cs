using Emberway.Engine;

namespace Emberway;

/// <summary>The places that his weapon strikes, frame by frame.</summary>
public sealed partial class Player
{
    const string WeaponTag = "playerWeapon";

    SceneObject _weaponColliderObject = null!;
    WeaponColliderData? _weaponColliderData;

    /// <summary>Each strike has its number: a thing takes each of them once.</summary>
    public int weaponSwingId;

    public bool WeaponEnabled => _weaponColliderObject.ActiveInTree;

    void PrepareWeaponCollider()
    {
        _weaponColliderObject = new SceneObject("WeaponCollider", Transform) { Tag = WeaponTag };
        _weaponColliderObject.SetActive(false);
    }

    bool ClearWeaponColliderInfo() => false;

    public void UseAttack() { }

    public void UseWeapon(bool fromDoubleStrike, bool fromEviscerate, bool fromTripleStrike, bool isFromAutoMode) { }

    public void Block() { }

    public void CountHit() { }
}
