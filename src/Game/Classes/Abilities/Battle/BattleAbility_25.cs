namespace Emberway;

/// <summary>Ice Nova: a ring of ice around the hero. Higher levels use larger pieces.</summary>
public sealed class BattleAbility_25 : SpellAbility
{
    const int Pieces = 8;
    const int MediumLevel = 50;
    const int LargeLevel = 99;
    const float Height = 0.5f;
    const float Knockback = 0.15f;

    /// <summary>A row of large ice grows outwards from its place by this much; smaller rows end there.</summary>
    static readonly Vector2 largeRow = new(1.5f, 1.1f);

    protected override PlayerAnimations Pose => PlayerAnimations.mage_ability_icenova;

    protected override CastingType Casting => CastingType.Ice;

    protected override void Cast()
    {
        Audio.PlaySound(SoundFXType.AbilityMageIceNova);
        var radius = GetValue(1);
        var bag = FillBag(AbilityLevel);
        bag.Shuffle();
        for (var i = 0; i < Pieces; i++)
        {
            var reach = new Vector2(radius) - (bag[i] == GenEffectType.IceNovaLarge ? largeRow : Vector2.Zero);
            var place = player.Position + (Vector2.UnitX.Rotate(i * 360f / Pieces) * reach).AddY(Height);
            Game.CreateGenEffect(place, bag[i]).SetDirection((GenEffectDirection)i);
        }
        Game.DamageMonstersInRadius(
            player.ColliderCenter,
            new DamageData
            {
                amount = GetValue(0),
                damageElement = DamageElement.Ice,
                attackType = AttackType.Other,
                source = player,
                canBeDodged = false,
                canBeBlocked = false,
                damageCanBeReturned = false,
                knockBack = true,
                knockbackY = Knockback,
                minimumRadius = radius,
            }
        );
    }

    /// <summary>With each level, medium pieces replace small ones, and from the middle level on large pieces replace medium ones.</summary>
    public static List<GenEffectType> FillBag(int level)
    {
        var (lesser, greater, from, to) =
            level < MediumLevel
                ? (GenEffectType.IceNovaSmall, GenEffectType.IceNovaMedium, 0, MediumLevel - 1)
                : (GenEffectType.IceNovaMedium, GenEffectType.IceNovaLarge, MediumLevel, LargeLevel);
        var left = (int)MathF.Ceiling((1 - (float)(Math.Min(level, LargeLevel) - from) / (to - from)) * Pieces);
        return [.. Enumerable.Repeat(lesser, left), .. Enumerable.Repeat(greater, Pieces - left)];
    }
}
