namespace Emberway;

/// <summary>How it is seen that he gets something.</summary>
public sealed partial class Player
{
    void ShowHeal()
    {
        ShowPluses(0);
        this.PlayFullPaletteAnim(Game.Def.animPaletteDefs.greenAnim, 1);
    }

    void ShowPointsGain()
    {
        EffectManager.PlayFgEffect(EffectType.ap_gain, Transform.Position, Transform, paletteVariation: 1);
        this.PlayFullPaletteAnim(Game.Def.animPaletteDefs.blueAnim, 1);
    }

    void ShowElixir()
    {
        EffectManager.PlayFgEffect(EffectType.ap_gain, Transform.Position, Transform, paletteVariation: 3);
        ShowPluses(3);
        this.PlayFullPaletteAnim(Game.Def.animPaletteDefs.lightPurpleAnim, 1);
    }

    void ShowPluses(int palette)
    {
        EffectManager.PlayFgEffect(EffectType.HealPlusFg, Transform.Position, Transform, paletteVariation: palette);
        EffectManager.PlayBgEffect(EffectType.HealPlusBg, Transform.Position, Transform, paletteVariation: palette);
    }
}
