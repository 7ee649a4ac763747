namespace Emberway;

/// <summary>A slanted column of lightning, used by the hero's bolts and by monsters'.</summary>
static class Lightning
{
    const int Pieces = 5;
    const float Slant = 0.875f;
    const float Lowest = 3.59375f;
    const float PieceHeight = 3.125f;

    public static void Show(Vector2 place, int palette = -1)
    {
        for (var i = 0; i < Pieces; i++)
            Game.CreateGenEffect(place + new Vector2(Slant * (i + 1), Lowest + PieceHeight * i), GenEffectType.LightningLoop, palette);
        Game.CreateGenEffect(place, GenEffectType.LightningHitEffect, palette);
    }

    public static void Shake() => CameraController.CameraShake(0.25f, 0.5f);

    /// <summary>Shakes a monster that is hit.</summary>
    public static void Twitch(Monster monster) => monster.PlayPaletteAnim(Game.Def.animPaletteDefs.shockAnim, 1);
}
