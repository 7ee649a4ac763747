namespace Emberway.Pilot;

public sealed class Average
{
    double sum;

    public int Count { get; private set; }

    public double Value => Count > 0 ? sum / Count : 0;

    public void Add(double value) => (sum, Count) = (sum + value, Count + 1);

    public override string ToString() => Count > 0 ? $"{Value:0.0}" : "-";
}
