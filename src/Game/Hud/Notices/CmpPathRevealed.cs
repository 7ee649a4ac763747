using Emberway.Utils;

namespace Emberway;

/// <summary>Tells the player that another path has been revealed.</summary>
public sealed class CmpPathRevealed : OrvCmp
{
    const string CMP_NAME = "CmpPathRevealed";
    const float APPEAR_TIME = 0.3f;
    const float TEXT_FADE_TIME = 0.5f;
    const float SHOW_TIME = 4;

    static readonly Vector2 _appearSize = new(100, 42);
    static readonly Vector2 _disappearSize = new(8, 4);

    UISprite Frame_UISprite = null!;
    UILabel Body_UILabel = null!;
    Routine? showing;

    public static CmpPathRevealed Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpPathRevealed>(CMP_NAME, parent)!;

    /// <summary>Restarts the animation when it is already running.</summary>
    public void Show()
    {
        showing?.Stop();
        gameObject.SetActive(true);
        showing = Game.StartCR(ShowCR());
    }

    IEnumerator ShowCR()
    {
        Body_UILabel.Object.SetActive(false);
        yield return TweenRoutines.SizeChange(Frame_UISprite, _disappearSize, _appearSize, APPEAR_TIME, UI.curves.hugeOverShoot);
        Body_UILabel.Object.SetActive(true);
        yield return TweenRoutines.Fade(Body_UILabel, 0, 1, TEXT_FADE_TIME);
        Audio.PlaySound(SoundFXType.BattlePathRevealed);
        yield return Wait.Seconds(SHOW_TIME);
        yield return TweenRoutines.Fade(Body_UILabel, 1, 0, TEXT_FADE_TIME);
        Body_UILabel.Object.SetActive(false);
        yield return TweenRoutines.SizeChange(Frame_UISprite, _appearSize, _disappearSize, APPEAR_TIME);
        gameObject.SetActive(false);
    }

    public override void Destroy()
    {
        base.Destroy();
        Game.StopCR(ref showing);
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
