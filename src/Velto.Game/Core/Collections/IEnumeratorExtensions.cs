using System.Collections;

namespace Velto;

/// <summary>What a step-by-step enumerator has left as its last value.</summary>
[Spare]
public static class IEnumeratorExtensions
{
    public static T? Result<T>(this IEnumerator target)
        where T : class => (T?)target.Current;

    public static T ResultValueType<T>(this IEnumerator target)
        where T : struct => (T)target.Current!;
}
