/*
 * Shows one entry of the credits, either a text or a logo, with a position label. SetFadeTimes
 * first copies the shared timings into static fields, then SetContent fills the hidden entry and
 * works out its total time. ShowCredit places it and starts the fade in, and from then on the
 * caller drives it with Tick until that returns false. The fades run as routines of their own,
 * while Tick only decides when the fade out begins and when the entry is over.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>A name or a logo in the credits: it appears, stays and disappears, on the left or on the right.</summary>
public sealed class CmpCredit : OrvCmp
{
    public const string CMP_NAME = "CmpCredit";

    const float LABEL_HEIGHT = 12;

    /// <summary>In interface pixels.</summary>
    const float NarrowestPicture = 170;

    static readonly Vector3 _logoDisplayOffset = new(35, 0, 0);
    static readonly Vector3 _positionDefaultLocation = new(0, -6, 0);

    static float _fadeInTime;
    static float _fadeOutTime;
    static Curve? _curveIn;
    static Curve? _curveOut;

    readonly List<Routine> fades = [];

    OrvLabel PositionLabel_OrvLabel = null!;
    OrvLabel NameLabel_OrvLabel = null!;
    UISprite Logo_UISprite = null!;
    CreditDef _baseDef = new();
    float _runningTime;
    float _displayTime;
    bool _fadeOutBegun;

    /// <summary>Called before the credits create their entries.</summary>
    public static void SetFadeTimes()
    {
        // SetContent adds these times into each entry's total, so entries filled earlier would
        // keep the old ones.
        var data = Game.Def.creditsData;
        (_fadeInTime, _fadeOutTime, _curveIn, _curveOut) = (data.fadeInTime, data.fadeOutTime, data.creditsInCurve, data.creditsOutCurve);
    }

    [StaticReset]
    public static void ResetStatics() => (_fadeInTime, _fadeOutTime, _curveIn, _curveOut) = (0, 0, null, null);

    public static CmpCredit Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpCredit>(CMP_NAME, parent)!;

    public void SetContent(CreditDef def)
    {
        // Stays hidden until ShowCredit, since the entries are created together but shown in turn.
        gameObject.SetActive(false);
        _baseDef = def;
        Logo_UISprite.Object.SetActive(def.isGraphic);
        NameLabel_OrvLabel.Object.SetActive(!def.isGraphic);
        if (def.isGraphic)
            Logo_UISprite.Sprite = def.name;
        else
            Write(NameLabel_OrvLabel, Game.TEXT(def.name), def.nameColorType, def.nameStrokeType);
        Write(PositionLabel_OrvLabel, Game.TEXT(def.position), def.positionColorType, def.positionStrokeType);
        // With fades of 0.5 each and a display time of 3, the entry lives for 4 seconds.
        _runningTime = def.displayTime + _fadeInTime + _fadeOutTime;
    }

    static void Write(OrvLabel label, string text, UILabelColorType color, UILabelStrokeType stroke)
    {
        label.label.Text = text;
        label.SetColorAndStroke(color, stroke);
    }

    public void ShowCredit(bool right)
    {
        var (position, name) = (PositionLabel_OrvLabel.label, NameLabel_OrvLabel.label);
        if (_baseDef.isGraphic)
        {
            // Must come before the width and height are read below, as it sets the sprite's size.
            Logo_UISprite.MakePixelPerfect();
            // A wide entry is moved to the side by less.
            var aside = new Vector3(System.Math.Clamp((NarrowestPicture - Logo_UISprite.Width) / 2, 0, _logoDisplayOffset.X), 0, 0);
            // A logo 120 wide moves by (170 - 120) / 2 = 25, one 80 wide is held at 35 instead of
            // 45, and one of 170 or more stays in the middle.
            Logo_UISprite.Transform.LocalPosition = right ? aside : -aside;
            position.Align = UIAlign.Center;
            position.Transform.LocalPosition = Logo_UISprite.Transform.LocalPosition + new Vector3(0, Logo_UISprite.Height * 0.5f + LABEL_HEIGHT, 0);
        }
        else
        {
            // Texts change sides by their alignment alone; only logos are moved.
            position.Align = name.Align = right ? UIAlign.Right : UIAlign.Left;
            position.Transform.LocalPosition = _positionDefaultLocation;
        }
        (_fadeOutBegun, _displayTime) = (false, 0);
        gameObject.SetActive(true);
        Fade(0, 1, _fadeInTime, _curveIn);
    }

    void Fade(float from, float to, float time, Curve? curve)
    {
        // A fade that is still running would write the same alpha as the new one.
        Game.StopCRs(fades);
        foreach (var part in (UIWidget[])[PositionLabel_OrvLabel.label, _baseDef.isGraphic ? Logo_UISprite : NameLabel_OrvLabel.label])
            fades.Add(Game.StartCR(TweenRoutines.Fade(part, from, to, time, curve)));
    }

    /// <summary>Returns false once the entry has disappeared.</summary>
    public bool Tick(float dt)
    {
        _displayTime += dt;
        if (_displayTime >= _runningTime)
        {
            gameObject.SetActive(false);
            return false;
        }
        // The flag lets the fade out start once, although the condition stays true on later ticks.
        if (!_fadeOutBegun && _displayTime >= _fadeInTime + _baseDef.displayTime)
        {
            _fadeOutBegun = true;
            Fade(1, 0, _fadeOutTime, _curveOut);
        }
        return true;
    }

    public override void Destroy()
    {
        base.Destroy();
        // A fade left running would change the entry after it has gone back to the pool.
        Game.StopCRs(fades);
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
