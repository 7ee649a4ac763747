namespace Emberway;

public sealed partial class Game
{
    /// <summary>The ember enters the hero: he brightens until he is white, the light bursts, and he is himself again.</summary>
    public static IEnumerator EmberMergeCR(GenEffect ember)
    {
        const float before = 0.5f, fading = 0.15f;
        player.PlayAnimation("tutorial_merge");
        ember.Init(GenEffectType.EmberMerge);
        CreateGenEffect(player.Position, GenEffectType.TutorialMergeEffect, followTransform: player.Transform);
        yield return Wait.Seconds(before);
        Audio.PlaySound(SoundFXType.FtueEmberMerge, delay: 0.25f);
        yield return BrightenCR(0, 1, player.Body_OrvAnimator.CurrentClipTotalTime - before);
        BurstOfLight();
        yield return BrightenCR(1, 0, fading);
        player.ApplyColorOffset(Vector4.Zero);
    }

    static IEnumerator BrightenCR(float from, float to, float time)
    {
        for (var elapsed = 0f; elapsed < time;)
        {
            elapsed += dt;
            var light = float.Lerp(from, to, Math.Min(elapsed / time, 1));
            player.ApplyColorOffset(new Vector4(light, light, light, 0));
            yield return null;
        }
    }

    static void BurstOfLight()
    {
        var place = player.Position - new Vector2(0, 3.15f);
        CreateGenEffect(place, GenEffectType.LevelUpBG);
        Routines.After(0.3f, () => CreateGenEffect(place, GenEffectType.LevelUpScorch), null, RoutineScope.Run);
        CameraController.CameraShake(0.2f, 0.3f);
        Audio.PlaySound(SoundFXType.AbilityAdventurerSuperActivated);
        CreateDropletBurst(new Vector3(player.Position, 0), 10, LootItemTypes.ember_droplet, 0, 0.05f, 1);
    }
}
