namespace Emberway.Engine;

/// <summary>The sorting position: layer, order, depth, then age. Inside a sorting group these only count after the group's own position.</summary>
public readonly record struct DrawOrder(DrawOrder.Place Outer, DrawOrder.Place Inner) : IComparable<DrawOrder>
{
    public readonly record struct Place(long Rank, int Depth, int Age) : IComparable<Place>
    {
        public Place(SortingLayer layer, int order, int depth, int age)
            : this(((long)layer << 32) + order, depth, age) { }

        public int CompareTo(Place other)
        {
            var order = Rank.CompareTo(other.Rank);
            if (order == 0)
                order = Depth.CompareTo(other.Depth);
            return order == 0 ? Age.CompareTo(other.Age) : order;
        }
    }

    public int CompareTo(DrawOrder other)
    {
        var order = Outer.CompareTo(other.Outer);
        return order == 0 ? Inner.CompareTo(other.Inner) : order;
    }
}
