namespace Emberway;

public class SaleDef
{
    /// <summary>Only changes the text on the banner.</summary>
    public bool isAmountBonus = true;

    /// <summary>The discount or bonus in percent.</summary>
    public int saleAmount = 20;

    public ServerTimeSpans timeSpans = new();

    public bool IsActive => timeSpans.IsActive;

    public string SaleString => isAmountBonus ? $"{Game.TEXT("ui_common_sale")} +{saleAmount}%" : $"{Game.TEXT("ui_common_save")} {saleAmount}%";
}
