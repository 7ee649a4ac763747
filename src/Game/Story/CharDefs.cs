/*
 * Builds the speakers' missing face clips on loading and then indexes the speakers by character,
 * so that GetChar is a lookup that returns null for an unknown one.
 */
using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>All speaking characters, with their faces and voices.</summary>
public sealed class CharDefs : OrvData
{
    public float talkTimePerLetter;
    public int lettersPerSec = 20;
    public List<CharDef> charDefs = [];

    /// <summary>
    /// Derived from charDefs in OnEnable, so it is empty until then.
    /// </summary>
    [JsonIgnore]
    public Dictionary<Character, CharDef> charDic = [];

    protected override void OnEnable()
    {
        charDefs.ForEach(def => def.MakeClips());
        charDic = charDefs.FirstBy(def => def.character);
    }

    public CharDef? GetChar(Character character) => charDic.GetValueOrDefault(character);
}
