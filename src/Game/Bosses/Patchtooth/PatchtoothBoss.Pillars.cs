namespace Emberway;

/// <summary>He stamps, and a row of fires bursts out of the ground, down the hero's lane.</summary>
public sealed partial class PatchtoothBoss
{
    const int PillarColours = 2;
    const float PillarBlowRadius = 2;

    /// <summary>The row runs to the lower edge of the picture. Who is caught is hurt once, however many of them reach him.</summary>
    IEnumerator ChargedPillarsCR(BossState state)
    {
        monster.paletteRenderer.SetPalette(monsterDef.paletteSprite, Glowing);
        yield return PlayAnimationCR(PILLAR_ATTACK);
        Audio.PlaySound(SoundFXType.BattleEffectRagnarok);
        var place = new Vector2(Game.player.Position.X, monster.Position.Y);
        var step = MathF.Abs(place.Y - CameraController.Min.Y) / data.pillarCount;
        var caught = false;
        for (var left = data.pillarCount; left > 0; left--)
        {
            place.Y -= step;
            Game.CreateGenEffect(place, GenEffectType.LavaGeyser, PillarColours, speedMultiplier: data.pillarAnimSpeed);
            if (caught || !Game.PlayerWithinRadius(place, data.pillarRadius))
            {
                CameraController.TinyScreenShake();
            }
            else
            {
                caught = true;
                After(data.pillarDamageDelay, () => Game.DamagePlayersInRadius(place, PillarBlowRadius, monster, GetDamageData(false)));
                CameraController.MediumScreenShake();
            }
            yield return Seconds(data.pillarDuration / data.pillarCount);
        }
        SetColours(Calm);
        if (currentState == state)
            GoToIdleState();
    }
}
