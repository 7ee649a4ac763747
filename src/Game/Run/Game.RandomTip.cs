/*
 * Picks a random entry among the localization tokens with the tip prefix and writes its number and
 * text, or blanks both labels when there is none.
 */
namespace Emberway;

public sealed partial class Game
{
    /// <summary>Fills two labels with one of the numbered tips.</summary>
    public static void SetRandomTip(UILabel title, UILabel body)
    {
        var tips = LocalizationManager.GetTokensBeginningWith("ui_tip_");
        if (tips.Count == 0)
        {
            title.Text = body.Text = "";
            return;
        }
        var chosen = Rng.Range(0, tips.Count);
        // The index counts from 0 and the title from 1.
        title.Text = TEXT("ui_common_tip").Replace("{VALUE}", $"{chosen + 1}");
        body.Text = TEXT(tips[chosen]);
    }
}
