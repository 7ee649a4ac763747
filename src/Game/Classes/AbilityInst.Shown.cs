namespace Emberway;

public sealed partial class AbilityInst
{
    const int LevelTextDepth = 1000;

    /// <summary>Slams its level onto the picture there.</summary>
    public void ShowLevelText(Transform transform) =>
        UI.ShowTextSlamFade(MaxLevel ? Game.TEXT("ui_common_maxed") : Game.TEXT("ui_common_level").Replace("{LEVEL}", $"{level}"), transform.Position, UILabelColorType.White, null, LevelTextDepth);
}
