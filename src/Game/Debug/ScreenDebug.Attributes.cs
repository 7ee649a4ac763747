/*
 * Lists the hero's attributes in a grid, sorted by name. The rows are a snapshot: they are built
 * again when the tab is opened or the zero filter is toggled, and don't follow the hero in
 * between.
 */
using System.Globalization;

namespace Emberway;

/// <summary>The hero's attributes at the moment when the tab is opened.</summary>
public sealed partial class ScreenDebug
{
    const int AttributesTab = 6;

    readonly List<CmpDebugAttributeEntry> attributeEntries = [];
    bool _showAttributesWithZeroValue = true;

    void SetUpAttributes()
    {
        OnClick($"Tab_{AttributesTab}", () =>
        {
            Select(AttributesTab);
            PopulatePlayerAttributes();
        });
        OnClick("ToggleAttributes", TogglePlayerAttributes);
    }

    void TogglePlayerAttributes()
    {
        _showAttributesWithZeroValue = !_showAttributesWithZeroValue;
        PopulatePlayerAttributes();
    }

    void PopulatePlayerAttributes()
    {
        UIComponents.CleanupOrvCmpList(attributeEntries);
        var grid = Part<UIGrid>("PlayerAttribsGrid");
        // Enum.GetValues repeats a value that has two names, hence Distinct; the range leaves out
        // Count and anything outside it.
        foreach (
            var attribute in Enum.GetValues<Attrib>().Where(attribute => attribute is >= 0 and < Attrib.Count).Distinct().OrderBy(attribute => $"{attribute}")
        )
        {
            // Without a hero each value counts as 0, so the list is empty while zeros are hidden.
            var value = Hero?.GetAttributeValue(attribute) ?? 0;
            // The filter tests the unrounded value: 0.004 keeps its row although it reads "0".
            if (value != 0 || _showAttributesWithZeroValue)
                attributeEntries.Add(CmpDebugAttributeEntry.Spawn(grid.Transform, $"{attribute}", value.ToString("0.##", CultureInfo.InvariantCulture)));
        }
        grid.Reposition();
        Part<UIScrollView>("PlayerAttribsScroll").ResetPosition();
    }
}
