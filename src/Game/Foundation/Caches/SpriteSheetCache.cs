/*
 * Builds a sprite sheet on the first request for its path and returns that same instance until
 * Reset empties the dictionary. The gear and character look-ups only compose a path for
 * GetSpriteSheet.
 */
namespace Emberway;

public static class SpriteSheetCache
{
    static readonly Dictionary<string, SpriteSheet> _spriteSheets = [];

    /// <summary>A path without sprites gives an empty sheet.</summary>
    public static SpriteSheet GetSpriteSheet(string path)
    {
        // An empty sheet is stored too, so a path without sprites isn't loaded again on the next
        // request.
        if (!_spriteSheets.TryGetValue(path, out var sheet))
            _spriteSheets[path] = sheet = new SpriteSheet(path, Game.LoadRes<SpriteSet>(path)?.Sprites ?? []);
        return sheet;
    }

    public static SpriteSheet GetSpriteSheetForGearDef(GearDef def) => GetSpriteSheet($"Sprites/Gear/{def.type}/{def.LookId}_alpha8");

    public static SpriteSheet GetCharacterSpriteSheet() => GetSpriteSheet("Sprites/character/base_alpha8");

    [StaticReset]
    public static void Reset() => _spriteSheets.Clear();
}
