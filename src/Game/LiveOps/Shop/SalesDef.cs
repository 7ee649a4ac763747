namespace Emberway;

/// <summary>An offer's sales. The first that is on counts: it makes amounts larger and single things cheaper.</summary>
public class SalesDef
{
    const string Green = "[00ff00]";

    public List<SaleDef> sales = [];

    public SaleDef? ActiveSale => sales.Find(sale => sale.IsActive);

    public int Enlarge(int amount) => amount + Share(amount);

    /// <summary>Never free.</summary>
    public int Reduce(int cost) => ActiveSale is null ? cost : Math.Max(1, cost - Share(cost));

    /// <summary>Stands out while a sale is on.</summary>
    public string Mark(string text) => ActiveSale is null ? text : Green + text;

    int Share(int whole) => ActiveSale is { } sale ? (int)((long)whole * sale.saleAmount / 100) : 0;
}
