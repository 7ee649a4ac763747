namespace Emberway;

public sealed partial class ScreenBattleOver
{
    public static readonly UIAnimationType[] glintAnimations =
        [UIAnimationType.EmberOfLightGlint1, UIAnimationType.EmberOfLightGlint2, UIAnimationType.EmberOfLightGlint3, UIAnimationType.EmberOfLightGlint4];
}
