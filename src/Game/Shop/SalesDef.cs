namespace Emberway;

/// <summary>The sales of an offer. The first active one is used: it increases amounts, or reduces the price of single items.</summary>
public class SalesDef
{
    const string Green = "[00ff00]";

    public List<SaleDef> sales = [];

    public SaleDef? ActiveSale => sales.Find(sale => sale.IsActive);

    public int Enlarge(int amount) => amount + Share(amount);

    /// <summary>The reduced price, but at least 1.</summary>
    public int Reduce(int cost) => ActiveSale is null ? cost : Math.Max(1, cost - Share(cost));

    /// <summary>Colours the text while a sale is active.</summary>
    public string Mark(string text) => ActiveSale is null ? text : Green + text;

    int Share(int whole) => ActiveSale is { } sale ? (int)((long)whole * sale.saleAmount / 100) : 0;
}
