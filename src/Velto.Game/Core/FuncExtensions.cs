namespace Velto;

/// <summary>Calls a function only when there is one; otherwise the answer is the default.</summary>
[Spare]
public static class FuncExtensions
{
    public static TResult? SafeInvoke<TResult>(this Func<TResult>? func) => func is null ? default : func();

    public static TResult? SafeInvoke<T, TResult>(this Func<T, TResult>? func, T arg) => func is null ? default : func(arg);

    public static TResult? SafeInvoke<T1, T2, TResult>(this Func<T1, T2, TResult>? func, T1 arg1, T2 arg2) =>
        func is null ? default : func(arg1, arg2);

    public static TResult? SafeInvoke<T1, T2, T3, TResult>(this Func<T1, T2, T3, TResult>? func, T1 arg1, T2 arg2, T3 arg3) =>
        func is null ? default : func(arg1, arg2, arg3);

    public static TResult? SafeInvoke<T1, T2, T3, T4, TResult>(
        this Func<T1, T2, T3, T4, TResult>? func,
        T1 arg1,
        T2 arg2,
        T3 arg3,
        T4 arg4
    ) => func is null ? default : func(arg1, arg2, arg3, arg4);
}
