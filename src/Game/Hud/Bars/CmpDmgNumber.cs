namespace Emberway;

/// <summary>A number that jumps out of a blow and fades.</summary>
public sealed class CmpDmgNumber : OrvCmp
{
    const string cmpName = "CmpDmgNumber";

    /// <summary>Over every monster's bar.</summary>
    const int Depth = 5000;

    UIGrid CmpDmgNumber_UIGrid = null!;
    readonly List<UISprite> digits = [];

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
        Game.StartCR(JumpAndFadeCR());
    }

    UISprite MakeDigit()
    {
        var digit = new SceneObject("Digit", transform).Add<UISprite>();
        digit.Depth = Depth;
        return digit;
    }

    IEnumerator JumpAndFadeCR()
    {
        var (data, curves) = (Game.Def.damageNumberData, UI.curves);
        var start = transform.Position + new Vector3(Rng.Range(-data.jumpXOffset, data.jumpXOffset), 0, 0);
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

    public override void Destroy()
    {
        base.Destroy();
        foreach (var digit in digits)
            digit.Object.SetActive(false);
        ObjectPooling.Despawn(this, cmpName);
    }
}
