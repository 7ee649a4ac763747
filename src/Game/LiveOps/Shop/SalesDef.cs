namespace Emberway;

public class SalesDef
{
    public List<SaleDef> sales = [];
}
