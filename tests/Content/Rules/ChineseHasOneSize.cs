using Emberway.Engine;

namespace Emberway.Tests.Content.Rules;

/// <summary>
/// A word whose characters come from fonts of two sizes falls apart. The smallest fonts mix them, so they are only for numbers.
/// </summary>
public sealed class ChineseHasOneSize : Rule
{
    public override IEnumerable<string> Broken(WholeContent content)
    {
        var style = Game.Def.UIStyleDynamic;
        var asked = style
            .fonts.Where(font => font.type != UILabelFontType.OrvTalk_12)
            .SelectMany(font => style.labelSizes.Select(size => ($"{font.type} in {size.type}", font.dynamicFont, size.size)))
            .Concat(style.dmgLabelStyles.Select(word => ($"{word.type}", word.dynamicFont, word.fontSize)));
        var characters = content
            .Tables[LocalizedLanguage.Chinese]
            .Values.SelectMany(text => text)
            .Where(letter => letter is >= '一' and <= '\u9FFF')
            .ToHashSet();
        foreach (var (name, family, size) in asked)
        {
            var font = Resources.Load<BitmapFont>($"Fonts/{family}")!.InSize(size).Font;
            var others = string.Concat(characters.Where(letter => font.Find(letter).Advance != font.Find('一').Advance));
            if (others != "")
                yield return $"{name}, the font {font.Name}: other sizes than 一 have {others[..Math.Min(others.Length, 20)]}";
        }
    }
}
