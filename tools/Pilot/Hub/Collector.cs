/*
 * Raises the level of the current hero's equipped tool with gold, and buys random relics with
 * gems. Both entry points check the price against what the player can spare before they open a
 * page, and wait for the level or the gems to change after a purchase.
 */
namespace Emberway.Pilot;

/// <summary>Spends what is left after gear and abilities: gold on the hero's tool, gems on relics.</summary>
public sealed class Collector(Session session)
{
    /// <summary>Gems that are kept for energy and the shop.</summary>
    const int Reserve = 60;

    readonly Walker walker = new(session);

    static ToolInst? Tool => PlayerManager.GetAllTools().Find(tool => tool.IsEquipped(PlayerManager.CurrentClassInst!));

    static bool CanRaise(ToolInst tool)
    {
        tool.ToolDef!.upgradeData.GetCurrencyAndCost(tool.level, out _, out var price);
        return tool.CanUpgrade() && Steward.CanSpare(price);
    }

    public void RaiseTool()
    {
        if (Tool is not { } tool || !CanRaise(tool))
            return;
        walker.OpenPage("CharacterButton");
        walker.Tap("ToolTab");
        walker.Tap(Eyes.All<CmpInventoryItem>().First(card => card.toolInst == tool), "Bg");
        walker.Tap("Upgrade");
        // Checked again after each purchase, since the level, the price and the gold have changed.
        // The upgrade window stays open meanwhile.
        while (CanRaise(tool))
        {
            var before = tool.level;
            walker.ReadUntil("The tool's next level", () => Eyes.View is SubScreenUpgrade && Eyes.IsCalm && Eyes.Button("Buy") is not null);
            walker.Tap("Buy");
            session.Expect("A better tool", () => tool.level > before);
        }
    }

    public void BuyRelics()
    {
        // The reserve must remain after the purchase: at a cost of 100, it takes 160 gems.
        if (!PlayerManager.CanBuyRandomRelics || PlayerManager.Gems < PlayerManager.RandomRelicsCost + Reserve)
            return;
        walker.OpenPage("RelicButton");
        var gems = PlayerManager.Gems;
        walker.Tap("RandomRelicBuyButton");
        session.Expect("Relics", () => PlayerManager.Gems < gems);
        walker.GoHome();
    }
}
