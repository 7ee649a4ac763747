namespace Emberway;

/// <summary>A difficulty of an area, with its energy cost.</summary>
public sealed class CmpDifficultyButton : OrvCmp
{
    public const string CMP_NAME = "CmpDifficultyButton";

    UISprite DifficultyButton_UISprite = null!;
    OrvButton DifficultyButton_OrvButton = null!;
    UILabel ButtonLabel_UILabel = null!;
    UILabel Label_UILabel = null!;
    Action<CmpDifficultyButton>? callback;

    public AreaDifficulty def = null!;

    public static CmpDifficultyButton Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpDifficultyButton>(CMP_NAME, parent)!;

    public void SetContent(AreaDifficulty difficulty, Action<CmpDifficultyButton>? onClick, int zoneId)
    {
        (def, callback) = (difficulty, onClick);
        DifficultyButton_OrvButton.clickCallback = Clicked;
        Label_UILabel.Text = def.Name;
        ButtonLabel_UILabel.Text = def.GetEnergyCost(zoneId).ToCommaString();
        var colors = DefManager.mapModeFile;
        DifficultyButton_UISprite.Color = def.difficulty switch
        {
            MapModeDifficulty.Normal => colors.easy.ToColor(),
            MapModeDifficulty.Hard => colors.medium.ToColor(),
            MapModeDifficulty.Heroic => colors.hard.ToColor(),
            _ => new Color(0, 1, 0, 1),
        };
    }

    public void Clicked() => callback?.Invoke(this);

    public override void Destroy()
    {
        base.Destroy();
        callback = null;
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
