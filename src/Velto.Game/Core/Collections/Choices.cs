namespace Velto;

/// <summary>What check boxes do to the list of what is ticked.</summary>
public static class Choices
{
    public static void Tick<T>(this List<T> ticked, T value, bool isSelected)
    {
        ticked.RemoveAll(other => Equals(other, value));
        if (isSelected)
            ticked.Add(value);
    }
}
