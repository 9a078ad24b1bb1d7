namespace Velto;

/// <summary>Copies of sequences.</summary>
[Spare]
public static class IEnumerableUtil
{
    public static List<T> ToList<T>(IEnumerable<T> source) => Enumerable.ToList(source);
}
