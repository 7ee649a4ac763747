/*
 * Plays the entrance to a dungeon over the other views. ShowDungeonEnter spawns the instance on
 * first use and reuses it later; Show stops what is left of an earlier sequence and starts
 * ShowDungeonNameCR. That coroutine moves the parts in, shows the name, waits, moves them out and
 * reports the end. It waits for the shield, while swords and background move in side coroutines
 * that are collected in additionalCRs.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>Two swords and a shield that meet on the screen and show the name of the dungeon. There is one instance, above all other views.</summary>
public sealed class CmpEnterDungeon : OrvCmp
{
    const string CMP_NAME = "CmpEnterDungeon";
    const float BG_FADE_TIME = 0.3f;

    static CmpEnterDungeon? instance;

    Transform SwordLeftParent_T = null!;
    Transform SwordRightParent_T = null!;
    UISprite SwordLeft_UISprite = null!;
    UISprite SwordRight_UISprite = null!;
    UISprite Shield_UISprite = null!;
    OrvLabel DungeonLabel_OrvLabel = null!;
    TweenLetters DungeonLabel_TweenLetters = null!;
    UISprite BG_UISprite = null!;

    readonly OrvSprite shieldOrvSprite = new();
    readonly OrvSprite swordsOrvSprite = new();
    /// <summary>
    /// Routines started beside the main one. Stopping the main routine doesn't stop them, so Show
    /// needs this list.
    /// </summary>
    readonly List<Routine> additionalCRs = [];
    Routine? showDungeonNameCR;
    Vector2 leftHiddenPos;
    Vector2 rightHiddenPos;
    Vector2 topHiddenPos;

    public static bool IsShowing => instance is { gameObject.ActiveSelf: true };

    public static void ShowDungeonEnter(ShowDungeonNameParams args, string name, Action? onFinished)
    {
        // Without an overlay nothing is shown, and onFinished isn't called.
        if (UI.labelOverlay is not { } overlay)
            return;
        instance ??= Spawn(overlay.Transform);
        instance.Show(args, name, onFinished);
    }

    static CmpEnterDungeon Spawn(Transform parent)
    {
        var made = UIComponents.ObjFromTemplate<CmpEnterDungeon>(CMP_NAME, parent)!;
        // The swords hide one sword size away from their meeting point. A size of 100 by 80 puts
        // the left one at (100, -80) and the right one at (-100, -80).
        var sword = new Vector2(made.SwordLeft_UISprite.Width, made.SwordLeft_UISprite.Height);
        (made.leftHiddenPos, made.rightHiddenPos) = (sword * new Vector2(1, -1), -sword);
        // Half the shield's height above the top edge: with a height of 60 and an edge at 200, it
        // waits at 230.
        made.topHiddenPos = new Vector2(0, made.Shield_UISprite.Height * 0.5f + UI.topY);
        made.shieldOrvSprite.Init(made.Shield_UISprite);
        made.swordsOrvSprite.Init([made.SwordLeft_UISprite, made.SwordRight_UISprite]);
        return made;
    }

    void Show(ShowDungeonNameParams args, string name, Action? onFinished)
    {
        // A replaced sequence ends here without its onFinished, because that call is its last
        // step.
        showDungeonNameCR?.Stop();
        additionalCRs.ForEach(routine => routine.Stop());
        additionalCRs.Clear();
        UI.SetMaxDimensions(BG_UISprite);
        showDungeonNameCR = Game.StartCR(ShowDungeonNameCR(args, name, onFinished));
    }

    IEnumerator ShowDungeonNameCR(ShowDungeonNameParams args, string name, Action? onFinished)
    {
        gameObject.SetActive(true);
        DungeonLabel_OrvLabel.Object.SetActive(false);
        Aside(TweenRoutines.Fade(BG_UISprite, 0, args.bgFadeAmount, BG_FADE_TIME));
        Slide(SwordLeftParent_T, leftHiddenPos, Vector2.Zero, args.swordShowTime, args.swordEntrance);
        Slide(SwordRightParent_T, rightHiddenPos, Vector2.Zero, args.swordShowTime, args.swordEntrance);
        Audio.PlaySound(SoundFXType.AbilityAdventurerSlash);
        Audio.PlaySound(SoundFXType.UiSwipeVertical);
        // Holds the sequence until the shield has arrived; the name appears after that, whatever
        // time the swords take.
        yield return Moved(Shield_UISprite.Transform, topHiddenPos, Vector2.Zero, args.shieldShowTime, args.shieldEntrance);
        DungeonLabel_OrvLabel.label.Text = name;
        DungeonLabel_OrvLabel.Object.SetActive(true);
        TweenRoutines.FlashNPopText(DungeonLabel_OrvLabel);
        shieldOrvSprite.Highlight(args.shieldHighlight);
        swordsOrvSprite.Highlight(args.swordHighlight);
        yield return Wait.Seconds(args.holdShowingTime);
        yield return DungeonLabel_TweenLetters.RunLetterTweenCR();
        Slide(SwordLeftParent_T, Vector2.Zero, leftHiddenPos, args.swordShowTime, args.swordExit);
        Slide(SwordRightParent_T, Vector2.Zero, rightHiddenPos, args.swordShowTime, args.swordExit);
        Aside(TweenRoutines.Fade(BG_UISprite, args.bgFadeAmount, 0, BG_FADE_TIME));
        Audio.PlaySound(SoundFXType.UiSwipeVertical);
        // Again only the shield is awaited. Sword moves or a background fade that last longer are
        // cut off from view when the object is deactivated.
        yield return Moved(Shield_UISprite.Transform, Vector2.Zero, topHiddenPos, args.shieldShowTime, args.shieldExit);
        // Comes before the callback, so IsShowing is already false when onFinished runs.
        gameObject.SetActive(false);
        onFinished?.Invoke();
    }

    static IEnumerator Moved(Transform part, Vector2 from, Vector2 to, float time, Curve? curve) =>
        TweenRoutines.Move(part, new Vector3(from, 0), new Vector3(to, 0), time, curve);

    void Slide(Transform part, Vector2 from, Vector2 to, float time, Curve? curve) => Aside(Moved(part, from, to, time, curve));

    /// <summary>
    /// Starts the steps without waiting for them and records the routine so that Show can stop it.
    /// </summary>
    void Aside(IEnumerator steps) => additionalCRs.Add(Game.StartCR(steps));

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }

    /// <summary>
    /// Forgets the instance, so that the next ShowDungeonEnter spawns a new one.
    /// </summary>
    [StaticReset]
    public static void ResetStatics() => instance = null;
}
