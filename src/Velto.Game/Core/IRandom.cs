namespace Velto;

/// <summary>Random numbers of menus and of the computer's fighters. What several players must see alike comes from the battle's own generator.</summary>
public interface IRandom
{
    /// <summary>At least <paramref name="min"/>, below <paramref name="max"/>.</summary>
    int Next(int min, int max);
}
