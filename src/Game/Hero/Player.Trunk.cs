namespace Emberway;

/// <summary>At an outpost the hero throws the loot into a trunk, which secures it at once.</summary>
public sealed partial class Player
{
    const float ThrowHeight = 2;
    const float ThrowSpread = 1;

    public void OnNearbyTrunkOpen(Trunk trunk) => Game.StartRunCR(OutpostTrunkDumpCR(trunk));

    /// <summary>Loot without room in the bags stays with the hero, and can be lost until there is room.</summary>
    IEnumerator OutpostTrunkDumpCR(Trunk trunk)
    {
        var thrown = Game.SecureCollectedLoot().FindAll(drop => drop is GearInstance or ChestInst);
        trunk.totalIncomingGear = trunk.totalSecured = thrown.Count;
        var stillThere = new Living<Trunk>(trunk);
        foreach (var drop in thrown)
        {
            if (drop is not GearInstance gear || !ThrowInto(stillThere, gear))
                trunk.totalIncomingGear--;
            PlayAnimation(nameof(PlayerAnimations.field_medic));
            yield return Wait.SecondsWhile(Game.Def.trunkDefs.trunkFillTime / thrown.Count, Game.NotPaused);
        }
        yield return Wait.While(() => stillThere.Value is { totalIncomingGear: > 0 });
        stillThere.Value?.Close();
    }

    /// <summary>Throws one thing in a high arc; returns false when there is nothing to throw.</summary>
    bool ThrowInto(Living<Trunk> trunk, GearInstance gear)
    {
        if (trunk.Value is not { } goal || Game.CreateGearDroplet(new Vector3(CenterPos + Game.Def.trunkDefs.throwOrbOffset, 0), gear, -1) is not { } orb)
            return false;
        Audio.PlaySound(SoundFXType.OutpostTrunkItemTransfer);
        orb.lootDrop = null;
        orb.canBeClicked = orb.fliesToPlayer = orb.playDeathAnim = false;
        orb.OnDeath = () =>
        {
            if (trunk.Value is not { } there)
                return;
            there.totalIncomingGear--;
            there.ItemEntered();
        };
        orb.bezierPathFollow.SetFollowBezier(
            new BezierPathData
            {
                transform = orb.Transform,
                startPosition = orb.Transform.Position.Vec2(),
                controlPoint = new Vector2(goal.Position.X, MathF.Max(goal.Position.Y, CenterPos.Y) + ThrowHeight).RandomXYOffset(ThrowSpread, ThrowSpread),
                endPosition = goal.Position.AddY(orb.currentDropletDef.trunkYOffset),
                speed = Game.Def.trunkDefs.trunkOrbSpeed,
                curve = Game.Def.trunkDefs.trunkOrbCurve,
            }
        );
        return true;
    }
}
