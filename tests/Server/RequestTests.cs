using Emberway.Engine;

namespace Emberway.Tests.Server;

public sealed class RequestTests : Profile.ProfileTest
{
    readonly List<string> answers = [];

    public RequestTests() => StartSaved();

    void Send(BaseServerRequest request) => ServerManager.SendRequest(request, _ => answers.Add("reply"), _ => answers.Add("error"));

    static void Steps(int count)
    {
        for (var i = 0; i < count; i++)
            Routines.Advance(Clock.StepLength);
    }

    [Fact]
    public void Each_request_is_answered_once_in_order_and_not_immediately()
    {
        Send(new PurchaseGearInventoryRowRequest());
        Send(new AuthenticatedServerRequest { function = "Nobody.KnowsThis" });
        Assert.Empty(answers);
        Steps(1);
        Assert.Equal(["reply"], answers);
        Steps(5);
        Assert.Equal(["reply", "error"], answers);

        ServerManager.gateway = null;
        Send(new PurchaseGearInventoryRowRequest());
        Steps(5);
        Assert.Equal(["reply", "error", "error"], answers);
    }

    [Theory]
    [InlineData(50, 0, 4, false, 50)]
    [InlineData(500, 1, 4, false, 500)]
    [InlineData(500, 0, 5, true, 400)]
    public void Inventory_rows_are_sold_in_order_for_their_price(int gold, int ahead, int rows, bool sold, int left)
    {
        DefManager.globalPlayerDataFile.gearInventoryRows = [.. Enumerable.Repeat(new GearInventoryRowDef { currencyType = CurrencyType.Gold, cost = 100 }, 9)];
        DefManager._gearInventoryRowDefs = DefManager.globalPlayerDataFile.gearInventoryRows.Index().ToDictionary(row => row.Index, row => row.Item);
        PlayerManager.SetGearInventoryRowCount(4);
        PlayerManager.ModifyGold(gold - PlayerManager.Gold, true);
        PurchaseGearInventoryRowResponse answer = new();
        ServerManager.SendRequest(new PurchaseGearInventoryRowRequest { rowIndex = 4 + ahead }, json => ServerManager.GetResponseOfType(json, out answer));
        Steps(3);

        Assert.Equal((sold, rows, left), (answer.success, answer.numGearRows, (int)answer.goldBalance));
        Assert.Equal((rows, left), (PlayerManager.NumGearInventoryRows, PlayerManager.Gold));
    }
}
