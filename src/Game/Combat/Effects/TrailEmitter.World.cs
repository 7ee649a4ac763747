namespace Emberway;

public sealed partial class TrailEmitter
{
    partial void EmitInWorld(Vector2 place, GenEffectType type, int paletteVariation) => Game.CreateGenEffect(place, type, paletteVariation);
}
