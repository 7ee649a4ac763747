namespace Emberway;

/// <summary>Rows of like pictures: pips, stars, slots.</summary>
public static partial class OV_ArrayExtension
{
    public static void SetActive(this UISprite[] sprites, bool active) => sprites.SetActive(sprites.Length, active);

    /// <summary>The first ones only, as many as there are.</summary>
    public static void SetActive(this UISprite[] sprites, int count, bool active)
    {
        for (var i = 0; i < Math.Min(count, sprites.Length); i++)
            sprites[i].Object.SetActive(active);
    }

    public static void SetAlpha(this UISprite[] sprites, float alpha)
    {
        foreach (var sprite in sprites)
            sprite.Alpha = alpha;
    }

    /// <summary>Fades those that can be seen; gives the last fade, or none.</summary>
    public static Routine? FadeActive(this UISprite[] sprites, float from, float to, float time)
    {
        Routine? last = null;
        foreach (var sprite in sprites)
        {
            if (sprite.Object.ActiveInTree)
                last = Game.StartCR(Utils.TweenRoutines.Fade(sprite, from, to, time));
        }
        return last;
    }
}
