/*
 * Draws health as a row of heart sprites and counts it in whole quarters. Init takes a config,
 * creates missing sprites and fills the hearts; UpdateHeartFill then turns a ratio into quarters
 * and redraws the row through Fill. Init has to come first, because it sets the total that the
 * ratio is multiplied by.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>A row of hearts that are lost in quarters.</summary>
public sealed class CmpHearts : OrvCmp
{
    const string CMP_NAME = "CmpHearts";
    const int Quarters = 4;
    const int Depth = 6;

    UIGrid CmpHearts_UIGrid = null!;

    /// <summary>
    /// May be longer than heartCount: sprites from a larger earlier config are kept and
    /// deactivated.
    /// </summary>
    readonly List<UISprite> hearts = [];
    CmpHeartsConfig heartsConfig = new();
    int totalHeartQuarters;
    int currentQuarters;

    public static CmpHearts Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpHearts>(CMP_NAME, parent)!;

    /// <summary>Starts with all hearts full.</summary>
    public void Init(CmpHeartsConfig config)
    {
        heartsConfig = config;
        CmpHearts_UIGrid.CellWidth = config.gridXSpacing;
        totalHeartQuarters = currentQuarters = Quarters * config.heartCount;
        while (hearts.Count < config.heartCount)
            hearts.Add(new SceneObject("heart", transform).Add<UISprite>());
        for (var i = 0; i < hearts.Count; i++)
        {
            hearts[i].Object.SetActive(i < config.heartCount);
            (hearts[i].Atlas, hearts[i].Depth) = (config.heartAtlas, Depth);
            Fill(i, Quarters);
        }
        CmpHearts_UIGrid.Reposition();
    }

    /// <param name="amount">The filled part of all hearts, 0 to 1.</param>
    public void UpdateHeartFill(float amount)
    {
        // The cast rounds down: 4 hearts are 16 quarters, and 0.7 of them is 11.2, so 11.
        var quarters = (int)(totalHeartQuarters * amount);
        if (quarters == currentQuarters)
            return;
        currentQuarters = quarters;
        // Each heart takes its share of what the hearts before it leave over: 11 quarters give 4,
        // 4, 3 and 0.
        for (var i = 0; i < heartsConfig.heartCount; i++)
            Fill(i, int.Clamp(quarters - i * Quarters, 0, Quarters));
        // Pops the heart in which the fill now ends: 11 / 4 is index 2, the third heart. With full
        // health the index equals heartCount, so there is nothing to pop.
        if (quarters / Quarters < heartsConfig.heartCount)
            TweenRoutines.Pop(hearts[quarters / Quarters].Transform);
    }

    void Fill(int index, int quarters)
    {
        hearts[index].Sprite = quarters switch
        {
            0 => heartsConfig.emptyHeartName,
            1 => heartsConfig.quarterHeartName,
            2 => heartsConfig.halfHeartName,
            3 => heartsConfig.threeQuarterHeartName,
            _ => heartsConfig.fullHeartName,
        };
        hearts[index].MakePixelPerfect();
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }

    public sealed class CmpHeartsConfig
    {
        public SpriteSet? heartAtlas;
        public int heartCount = 4;
        public int gridXSpacing = 11;
        public string emptyHeartName = "icon_hp_empty";
        public string quarterHeartName = "icon_hp_quarter";
        public string halfHeartName = "icon_hp_half";
        public string threeQuarterHeartName = "icon_hp_three_quarter";
        public string fullHeartName = "icon_hp";
    }
}
