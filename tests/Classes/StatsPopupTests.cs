/*
 * Opens the stats popup twice, before and after a gain of experience, and compares its labels with
 * the player's values at that moment.
 */
using Emberway.Engine;
using Emberway.Tests.Views;

namespace Emberway.Tests.Classes;

public sealed class StatsPopupTests : PopupTest
{
    [Fact]
    public void The_stats_popup_shows_current_values_at_each_opening()
    {
        foreach (var more in new[] { 0, 50 })
        {
            PlayerManager.AddXp(more * 100, false);
            UI.ShowMoreInfoPopup();
            Opened(UISubType.PopupStats_V3);
            // Looks the labels up anew at each call, so the second pass can't compare text read
            // during the first.
            string[] Texts(string part) =>
                [.. UI.activePopup!.Object.GetAllInChildren<UILabel>(false).Where(label => label.Name == part).Select(label => label.Text)];
            // Five of the 17 value labels stay empty.
            Assert.Equal((17, 12), (Texts("StatValue").Length, Texts("StatValue").Count(value => value != "")));
            Assert.Equal(
                (
                    Attrib.Health.LocalizedNameEX(),
                    AttribAdditions.GetAttribValueString(Attrib.Health, Game.player.GetAttributeValue(Attrib.Health), null, wrap: false, plus: false)
                ),
                (Texts("StatLabel")[0], Texts("StatValue")[0])
            );
            game.Tap("PopupStats_V3/Close");
            Closed();
        }
    }
}
