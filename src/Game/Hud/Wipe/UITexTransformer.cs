namespace Emberway;

/// <summary>
/// Opens and closes a round hole by scaling the texture beside it. The widget is three times as large as the screen, so that the hole can be
/// anywhere.
/// </summary>
public sealed class UITexTransformer : Component
{
    const int Pictures = 3;

    UITexture _texture = null!;
    Vector2 _currentRatio;

    /// <summary>At 0 the texture's middle fills the whole widget; at 32 the texture is shown at a 32nd of the widget's size.</summary>
    public float scaledAmount;

    protected override void OnCreate() => _texture = Object.Get<UITexture>()!;

    public void Init()
    {
        var (width, height) = ((int)UI.cachedSize.X * Pictures, (int)UI.cachedSize.Y * Pictures);
        _currentRatio = new Vector2((float)width / height, 1);
        _texture.SetSize(width, height);
    }

    public void SetCurrentUVS()
    {
        var size = _currentRatio * scaledAmount;
        var corner = (Vector2.One - size) / 2;
        _texture.UV = new Rect(corner.X, corner.Y, size.X, size.Y);
    }

    /// <summary>Closes the hole.</summary>
    public Routine ZoomIn(float delay)
    {
        Init();
        scaledAmount = 0;
        SetCurrentUVS();
        return Start(delay, 0, Game.Def.finalZoomInAmount);
    }

    /// <summary>Opens the hole.</summary>
    public Routine ZoomOut(float delay)
    {
        Init();
        scaledAmount = Game.Def.finalZoomInAmount;
        SetCurrentUVS();
        Object.SetActive(true);
        return Start(delay, Game.Def.finalZoomInAmount, 0);
    }

    Routine Start(float delay, float from, float to) => Routines.Start(ZoomInCR(delay, from, to, Game.Def.zoomInSpeed, UI.curves.gameOverZoomIn), Object);

    public IEnumerator ZoomInCR(float delay, float start, float end, float speed, Curve? curve)
    {
        yield return Wait.Seconds(delay);
        for (var t = 0f; t < 1; )
        {
            t = MathF.Min(t + Game.dt * speed, 1);
            scaledAmount = float.Lerp(start, end, curve?.Evaluate(t) ?? t);
            SetCurrentUVS();
            yield return null;
        }
    }
}
