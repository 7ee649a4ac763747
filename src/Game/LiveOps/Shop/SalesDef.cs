namespace Emberway;

public partial class SalesDef
{
    public List<SaleDef> sales = [];
}
