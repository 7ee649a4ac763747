namespace Emberway;

/// <summary>
/// The speaker's face: it rises from behind the box, moves its mouth while the line is being written, and leaves when another speaker follows.
/// </summary>
public sealed partial class PopupDialog
{
    const float CHAR_SLIDE_TIME = 0.3f;
    const float CHAR_FADE_TIME = 0.15f;
    const int FALLBACK_CHAR_PER_SECOND = 20;
    const float FALLBACK_PAUSE_RATE = 0.1f;
    const int Sunk = 10;

    Transform CharContainer_T = null!;
    UISprite CharAnim_UISprite = null!;
    UIOrvAnimator CharAnim_UIOrvAnimator = null!;
    UILabel CharName_UILabel = null!;
    SceneObject NamePlate = null!;

    CharDef? currentCharDef;
    Vector2 _botLeft;
    Vector2 _topRight;

    void MeasureFace()
    {
        NamePlate = Object.Find("TextCmp/NamePlate")!;
        (_botLeft, _topRight) = (dialogPosIn - TextBG_UISprite.Size / 2, dialogPosIn + TextBG_UISprite.Size / 2);
    }

    Vector3 CharHiddenPos => new((int)(_botLeft.X + CharAnim_UISprite.Width / 2), UI.LocalMidBot.Y - (int)(1.5f * CharAnim_UISprite.Height), 0);

    Vector3 CharShowingPos => CharHiddenPos with { Y = (int)(_topRight.Y + CharAnim_UISprite.Height / 2 - Sunk) };

    /// <summary>Updates the speaker's face, and returns how many seconds the change takes.</summary>
    float CheckSpeakerInformation(DialogueData data)
    {
        var before = currentCharDef;
        if (before is not null && before.character == data.speaker)
            return 0;
        SetSpeakerInfo(data);
        if (before is not null)
            Routines.Start(currentCharDef is null ? SlideOutCharCR() : SlideOutThenInCharCR(), Object);
        else if (currentCharDef is not null)
            Routines.Start(SlideInCharCR(), Object);
        return (before is null ? 0 : CHAR_SLIDE_TIME) + (currentCharDef is null ? 0 : CHAR_SLIDE_TIME);
    }

    void SetSpeakerInfo(DialogueData data)
    {
        currentCharDef = Game.Def.charDefs.GetChar(data.speaker);
        var own = data.charsPerSecondOverride;
        CharTalk_UIOrvTypeWriter.charsPerSecond = own >= 1 ? own : (int?)currentCharDef?.speechSpeed ?? FALLBACK_CHAR_PER_SECOND;
        CharTalk_UIOrvTypeWriter.delayOnPeriod = currentCharDef?.pauseLength ?? FALLBACK_PAUSE_RATE;
    }

    IEnumerator SlideInCharCR()
    {
        CharContainer_T.Object.SetActive(true);
        if (currentCharDef is { } who)
        {
            CharName_UILabel.Text = who.Name;
            who.FillAnimatorWithClips(CharAnim_UIOrvAnimator);
            CharAnim_UISprite.Atlas = Game.LoadRes<SpriteSet>(who.atlas);
            who.PlayIdleAnim(CharAnim_UIOrvAnimator, currentDialogue?.mood ?? DialogMood.Normal);
            CharAnim_UISprite.MakePixelPerfect();
        }
        Routines.Start(Utils.TweenRoutines.Fade(CharAnim_UISprite, 0, 1, CHAR_FADE_TIME, startDelay: CHAR_FADE_TIME), Object);
        yield return Utils.TweenRoutines.Move(CharContainer_T, CharHiddenPos, CharShowingPos, CHAR_SLIDE_TIME, UI.curves.transIn);
        NamePlate.SetActive(currentCharDef is not null);
    }

    IEnumerator SlideOutCharCR()
    {
        NamePlate.SetActive(false);
        Routines.Start(Utils.TweenRoutines.Fade(CharAnim_UISprite, CharAnim_UISprite.Alpha, 0, CHAR_FADE_TIME, startDelay: CHAR_FADE_TIME), Object);
        yield return Utils.TweenRoutines.Move(CharContainer_T, CharContainer_T.LocalPosition, CharHiddenPos, CHAR_SLIDE_TIME, UI.curves.transOut);
        CharContainer_T.Object.SetActive(false);
    }

    IEnumerator SlideOutThenInCharCR()
    {
        yield return SlideOutCharCR();
        yield return SlideInCharCR();
    }

    void SetTalking(bool talking)
    {
        if (currentCharDef is not { } who || currentDialogue is not { } data)
            return;
        if (talking)
        {
            who.PlayTalkAnim(CharAnim_UIOrvAnimator, data.mood);
            Audio.PlayDialog(who.speechSound);
            return;
        }
        who.PlayIdleAnim(CharAnim_UIOrvAnimator, data.mood);
        Audio.StopDialog();
    }

    void ClearCharacterApperance()
    {
        currentCharDef = null;
        CharAnim_UIOrvAnimator.Stop();
        CharAnim_UISprite.Sprite = CharName_UILabel.Text = "";
        CharContainer_T.Object.SetActive(false);
        NamePlate.SetActive(false);
    }
}
