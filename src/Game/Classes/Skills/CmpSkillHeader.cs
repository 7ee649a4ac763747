/*
 * Shows a level as a title at a given place in its parent. Spawn places it, SetContent supplies
 * the level, and Destroy hands the object to the pool under the template's name.
 */
namespace Emberway;

/// <summary>The class level that unlocks the skills beside it.</summary>
public sealed class CmpSkillHeader : OrvCmp
{
    public const string cmpName = "CmpSkillHeader";

    UILabel Title_UILabel = null!;
    /// <summary>
    /// Kept so that the title can be built again when the language changes; the empty start value
    /// covers a change before SetContent.
    /// </summary>
    SkillTreeHeader _headerData = new();

    public static CmpSkillHeader Spawn(Transform parent, float x, float y)
    {
        var header = UIComponents.ObjFromTemplate<CmpSkillHeader>(cmpName, parent)!;
        header.transform.LocalPosition = new Vector3(x, y, 0);
        return header;
    }

    public void SetContent(SkillTreeHeader headerData)
    {
        _headerData = headerData;
        ShowTitle();
    }

    void ShowTitle() => Title_UILabel.Text = Game.TEXT("ui_common_level").Replace("{LEVEL}", $"{_headerData.level}");

    public override void LocalizationChanged(LocalizedLanguage newLanguage)
    {
        base.LocalizationChanged(newLanguage);
        ShowTitle();
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, cmpName);
    }
}
