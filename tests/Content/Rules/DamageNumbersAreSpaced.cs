using Emberway.Engine;

namespace Emberway.Tests.Content.Rules;

/// <summary>The digits of a damage number share only the outline between them: any closer and they overlap.</summary>
public sealed class DamageNumbersAreSpaced : Rule
{
    public override IEnumerable<string> Broken(WholeContent content)
    {
        var numbers = Game.Def.damageNumberData;
        var atlas = Resources.Load<SpriteSet>("Atlases/UI");
        return from font in numbers.data
            let width = atlas?.Find(numbers.GetDigitSprite(font.fontType, '0') ?? "")?.Size.X
            where font.spacing != width - 1
            select $"DamageNumberData: the spacing of {font.fontType} is {font.spacing}, not {width - 1}, one less than the width of its digits";
    }
}
