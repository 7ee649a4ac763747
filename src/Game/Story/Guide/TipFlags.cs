namespace Emberway;

[Flags]
public enum TipFlags
{
    None = 0,
    Repeatable = 1,
}
