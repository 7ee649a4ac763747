namespace Emberway;

/// <summary>The indices from which a true or a false result decides a list of conditions.</summary>
public readonly record struct LastRequiredValues(int lastTrue, int lastFalse)
{
    public void AssignValues(out int lTrue, out int lFalse) => (lTrue, lFalse) = (lastTrue, lastFalse);
}
