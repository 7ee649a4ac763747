namespace Emberway;

/// <summary>A damage number that jumps up and fades.</summary>
public sealed class CmpDmgNumber : OrvCmp
{
    const string cmpName = "CmpDmgNumber";

    /// <summary>Above the health bars of all monsters.</summary>
    public const int Depth = 5000;

    const int Tries = 96;

    /// <summary>Once this many numbers are shown, further damage is added to the nearest, if possible to one of the same kind.</summary>
    const int MostNumbers = 2;
    const float AddingReach = 0.7f;

    /// <summary>The place of the combo's count, above the middle of the screen. It fades on its way up.</summary>
    static readonly Rect comboPlace = Rect.FromCenter(new Vector2(0, ComboAttack.TextHeight), new Vector2(36, 12) / 150);
    static readonly Rect comboWay = comboPlace with { Height = 40 / 150f };

    /// <summary>Where a word may stand instead, the nearest place first.</summary>
    static readonly Vector2[] aside =
    [
        .. Enumerable.Range(0, 25 * 17).Select(i => new Vector2(i % 25 - 12, i / 25) * 4 / 150).OrderBy(offset => offset.LengthSquared()),
    ];

    public const float HalfScreen = Screen.ArtWidth / 2f / 150;

    static readonly Vector2 pixel = new(1 / 150f);

    /// <summary>The visible numbers, each with the area that it occupies.</summary>
    static readonly List<CmpDmgNumber> shownNumbers = [];

    /// <summary>The faces of the hero and the monsters on the screen, while a place for a number is looked for.</summary>
    static readonly List<Rect> faces = [];

    UIGrid CmpDmgNumber_UIGrid = null!;
    readonly List<UISprite> digits = [];
    Vector2 size;
    Rect place;
    Vector2 hit;
    DamageFontType font;
    float amount;
    float luck;
    float time;

    public static CmpDmgNumber? Spawn(Transform parent, Vector3 worldPosition, string text, DamageFontType font)
    {
        // One roll of the game's dice for each, whatever becomes of it: what is shown must not change what happens.
        var luck = Rng.Range(0f, 1f);
        var hit = UI.WorldToUI(worldPosition);
        var isFull = shownNumbers.Count >= MostNumbers || ActorFactory.IsCrowded && IsHealing(font);
        if (float.TryParse(text, out var amount) && amount > 0 && isFull && FindNear(hit.Vec2(), font) is { } near)
        {
            near.Add(amount, font);
            return near;
        }
        if (UIComponents.ObjFromTemplate<CmpDmgNumber>(cmpName, parent) is not { } number)
            return null;
        number.transform.Position = hit;
        (number.hit, number.amount, number.luck) = (hit.Vec2(), amount, luck);
        number.SetContent(text, font);
        return number;
    }

    /// <summary>Prefers a number of the same kind.</summary>
    static CmpDmgNumber? FindNear(Vector2 hit, DamageFontType font) =>
        shownNumbers
            .Where(number =>
                (number.font == font || IsBlow(number.font) && IsBlow(font)) && number.amount > 0 && Vector2.Distance(number.hit, hit) < AddingReach
            )
            .OrderBy(number => number.font != font)
            .ThenBy(number => Vector2.Distance(number.hit, hit))
            .FirstOrDefault();

    static bool IsCritical(DamageFontType font) => font is DamageFontType.Critical or DamageFontType.MagicalCrit;

    /// <summary>True for damage that the hero deals.</summary>
    static bool IsBlow(DamageFontType font) => font is DamageFontType.Normal or DamageFontType.Magical || IsCritical(font);

    static bool IsHealing(DamageFontType font) => font is DamageFontType.HealHP or DamageFontType.HealAP;

    /// <summary>Adds to the number and keeps it on the screen long enough for the sum to be read. A sum with a critical hit looks like one.</summary>
    void Add(float more, DamageFontType kind)
    {
        amount += more;
        if (IsCritical(kind))
            font = kind;
        time = MathF.Min(time, Game.Def.damageNumberData.jumpTime / 2);
        Write($"{(IsHealing(font) ? "+" : "")}{amount:0.#}");
        place = Rect.FromCenter(place.Center, size);
    }

    public void SetContent(string text, DamageFontType font)
    {
        this.font = font;
        Write(text);
        Game.StartCR(JumpAndFadeCR());
    }

    /// <summary>Characters that the font doesn't have are skipped without a gap.</summary>
    void Write(string text)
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
        // "+6.5" and as much again is "+13", one character less.
        foreach (var spare in digits.Skip(shown))
            spare.Object.SetActive(false);
        CmpDmgNumber_UIGrid.CellWidth = (int)fonts.GetSpacing(font);
        CmpDmgNumber_UIGrid.Reposition();
        // With room for one more digit, since further damage may be added.
        size = new Vector2((shown + 1) * fonts.GetSpacing(font), digits.Count > 0 ? digits[0].Height - 2 : 0) * pixel;
    }

    /// <summary>Finds a free position that hides no face, if there is one: near the hit first, then further away and higher.</summary>
    Vector3 FindPlace(float reach)
    {
        FindFaces();
        var start = transform.Position.Vec2();
        Rect? free = null;
        // Made once and not for each try, because many numbers appear in a heavy fight.
        Predicate<CmpDmgNumber> touches = other => other.Wake.Overlaps(place);
        Predicate<Rect> isHidden = face => face.Overlaps(Way);
        for (var i = 1; i <= Tries; i++)
        {
            var spread = reach * i / Tries;
            var offset = new Vector2(Spread(luck + i * 0.618f, spread), MathF.Abs(Spread(luck + i * 0.755f, spread / 2)));
            place = Rect.FromCenter(start + offset, size);
            if (Way.Overlaps(comboPlace) || FXManager.IsWritten(Way) || shownNumbers.Exists(touches))
                continue;
            free ??= place;
            if (!faces.Exists(isHidden))
                return new Vector3(place.Center, 0);
        }
        place = free ?? place;
        return new Vector3(place.Center, 0);
    }

    static void FindFaces()
    {
        faces.Clear();
        faces.Add(Face(new Vector3(Game.player.HeadPos, 0)));
        foreach (var monster in ActorFactory.currentOnScreenMonsters)
            faces.Add(Face(monster.HeadPos));
    }

    static Rect Face(Vector3 head) => Rect.FromCenter(UI.WorldToUI(head).Vec2() - new Vector2(0, 5) * pixel, new Vector2(12, 10) * pixel);

    static float Rise(float progress) => Game.Def.damageNumberData.jumpHeight * UI.curves.enemyDamageBounceCurve.Evaluate(progress);

    /// <summary>The area that the number crosses on its way up.</summary>
    Rect Way => place with { Height = place.Height + Rise(1) };

    /// <summary>A number that starts here now would touch this one, which has already risen.</summary>
    Rect Wake => place with { Height = place.Height + MathF.Max(0, transform.Position.Y - place.Center.Y - Rise(0)) };

    /// <summary>How far a word has to be moved to hide neither a number nor the combo's count; zero when no place near is free.</summary>
    public static Vector2 FindRoom(Rect word) => aside.FirstOrDefault(offset => IsFree(word with { X = word.X + offset.X, Y = word.Y + offset.Y }));

    static bool IsFree(Rect area) =>
        area.X > -HalfScreen && area.Right < HalfScreen && !area.Overlaps(comboWay) && !shownNumbers.Exists(number => number.Way.Overlaps(area));

    /// <summary>Maps any number to an offset between minus and plus the reach, evenly distributed.</summary>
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
        for (time = 0; time < data.jumpTime; )
        {
            time += Game.dt;
            var progress = Math.Clamp(time / data.jumpTime, 0, 1);
            transform.Position = start.ModY(Rise(progress));
            var alpha = curves.enemyDamageAlphaCurve.Evaluate(progress);
            foreach (var digit in digits)
                digit.Alpha = alpha;
            yield return null;
        }
        Destroy();
    }

    [StaticReset]
    static void ResetStatics()
    {
        shownNumbers.Clear();
        faces.Clear();
    }

    public override void Destroy()
    {
        base.Destroy();
        shownNumbers.Remove(this);
        foreach (var digit in digits)
            digit.Object.SetActive(false);
        ObjectPooling.Despawn(this, cmpName);
    }
}
