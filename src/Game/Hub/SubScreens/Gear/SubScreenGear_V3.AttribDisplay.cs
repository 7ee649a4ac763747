namespace Emberway;

public sealed partial class SubScreenGear_V3
{
    /// <summary>A line of the details: a name, and its value at the other end.</summary>
    sealed class AttribDisplay(Transform row)
    {
        readonly UILabel nameLabel = row.Object.Find("RowName")!.Get<UILabel>()!;
        readonly UILabel valueLabel = row.Object.Find("RowValue")!.Get<UILabel>()!;

        public void Show(string name, string value)
        {
            (nameLabel.Text, valueLabel.Text) = (name, value);
            row.SetActive(true);
        }

        public void Hide() => row.SetActive(false);
    }
}
