namespace Emberway;

/// <summary>A damage number that jumps up and fades.</summary>
public sealed class CmpDmgNumber : OrvCmp
{
    const string cmpName = "CmpDmgNumber";

    /// <summary>Over every monster's bar.</summary>
    const int Depth = 5000;

    const int Tries = 24;
    static readonly Vector2 pixel = new(1 / 150f);

    /// <summary>Those that can be seen, each with the place that it keeps free.</summary>
    static readonly List<CmpDmgNumber> shownNumbers = [];

    UIGrid CmpDmgNumber_UIGrid = null!;
    readonly List<UISprite> digits = [];
    Vector2 size;
    Rect place;

    public static CmpDmgNumber? Spawn(Transform parent, Vector3 worldPosition, string text, DamageFontType font)
    {
        if (UIComponents.ObjFromTemplate<CmpDmgNumber>(cmpName, parent) is not { } number)
            return null;
        number.transform.Position = UI.WorldToUI(worldPosition);
        number.SetContent(text, font);
        return number;
    }

    /// <summary>A character that the font lacks leaves no gap.</summary>
    public void SetContent(string text, DamageFontType font)
    {
        var fonts = Game.Def.damageNumberData;
        var shown = 0;
        foreach (var character in text)
        {
            if (fonts.GetDigitSprite(font, character) is not { Length: > 0 } name)
                continue;
            if (shown == digits.Count)
                digits.Add(MakeDigit());
            var digit = digits[shown++];
            digit.Object.SetActive(true);
            digit.Sprite = name;
            digit.MakePixelPerfect();
        }
        CmpDmgNumber_UIGrid.CellWidth = (int)fonts.GetSpacing(font);
        CmpDmgNumber_UIGrid.Reposition();
        size = new Vector2(shown * fonts.GetSpacing(font), digits.Count > 0 ? digits[0].Height - 2 : 0) * pixel;
        Game.StartCR(JumpAndFadeCR());
    }

    /// <summary>Beside the other numbers: it looks near the hit first, then farther away and higher.</summary>
    Vector3 FindPlace(float reach)
    {
        var start = transform.Position;
        // One roll of the game's dice, however many places are tried: what is shown must not change what happens.
        var luck = Rng.Range(0f, 1f);
        for (var i = 1; ; i++)
        {
            var spread = reach * i / Tries;
            var offset = new Vector2(Spread(luck + i * 0.618f, spread), MathF.Abs(Spread(luck + i * 0.755f, spread / 2)));
            place = Rect.FromCenter(start.Vec2() + offset, size);
            if (i == Tries || !shownNumbers.Exists(other => other.place.Intersect(place).Size is { X: > 0, Y: > 0 }))
                return start + new Vector3(offset, 0);
        }
    }

    /// <summary>Scatters evenly between minus and plus.</summary>
    static float Spread(float turn, float reach) => (2 * (turn - MathF.Floor(turn)) - 1) * reach;

    UISprite MakeDigit()
    {
        var digit = new SceneObject("Digit", transform).Add<UISprite>();
        digit.Depth = Depth;
        return digit;
    }

    IEnumerator JumpAndFadeCR()
    {
        var (data, curves) = (Game.Def.damageNumberData, UI.curves);
        var start = FindPlace(data.jumpXOffset);
        shownNumbers.Add(this);
        for (var time = 0f; time < data.jumpTime; )
        {
            time += Game.dt;
            var progress = Math.Clamp(time / data.jumpTime, 0, 1);
            transform.Position = start.ModY(data.jumpHeight * curves.enemyDamageBounceCurve.Evaluate(progress));
            var alpha = curves.enemyDamageAlphaCurve.Evaluate(progress);
            foreach (var digit in digits)
                digit.Alpha = alpha;
            yield return null;
        }
        Destroy();
    }

    [StaticReset]
    static void ResetStatics() => shownNumbers.Clear();

    public override void Destroy()
    {
        base.Destroy();
        shownNumbers.Remove(this);
        foreach (var digit in digits)
            digit.Object.SetActive(false);
        ObjectPooling.Despawn(this, cmpName);
    }
}
