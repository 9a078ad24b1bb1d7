using System.Diagnostics.CodeAnalysis;

namespace Velto;

/// <summary>Looks at the head of a queue that may be empty.</summary>
[Spare]
public static class CollectionExtensions
{
    public static T PeekOrDefault<T>(this Queue<T>? src, T defaultValue) => src is { Count: > 0 } ? src.Peek() : defaultValue;
}
