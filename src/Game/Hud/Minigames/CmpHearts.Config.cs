/*
 * Holds the settings from which a row of hearts is built: the atlas, the number of hearts, the
 * grid spacing and a sprite name for each fill level.
 */
namespace Emberway;

public sealed partial class CmpHearts
{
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
