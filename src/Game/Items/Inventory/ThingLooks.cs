namespace Emberway;

/// <summary>Names and sprites of all types of things for slots and cards.</summary>
static class ThingLooks
{
    public static string LevelText(int level) => Game.TEXT("ui_common_level").Replace("{LEVEL}", $"{level}");

    /// <summary>Abilities have no rarity, so they use a plain frame.</summary>
    public static string GetFrameName(this IInventoryItem thing) => (thing.GetRarity() == Rarity.None ? Rarity.Basic : thing.GetRarity()).GetRarityFrameName();

    /// <summary>Shows the badge of the thing's rarity, or hides it.</summary>
    public static void ShowRarity(this UISprite badge, IInventoryItem? thing)
    {
        var rarity = thing?.GetRarity() ?? Rarity.None;
        badge.Sprite = rarity.GetRarityIcon();
        badge.Object.SetActive(rarity != Rarity.None);
    }

    /// <summary>A sprite that may lie in another atlas than the one before.</summary>
    public static void Show(this UISprite sprite, SpriteSet? atlas, string name)
    {
        if (sprite.Atlas != atlas)
            (sprite.Sprite, sprite.Atlas) = ("", atlas);
        sprite.Sprite = name;
    }

    /// <summary>An animated badge isn't restarted when it is shown again.</summary>
    public static void Show(this OrvUIAnim badge, UIAnimationType type)
    {
        if (type == UIAnimationType.NONE)
            badge.Object.SetActive(false);
        else if (badge.animationType != type || !badge.Object.ActiveInTree)
            badge.PlayAnimation(type);
    }
}
