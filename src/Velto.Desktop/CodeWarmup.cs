using System.Reflection;
using System.Runtime.CompilerServices;

namespace Velto.Desktop;

/// <summary>Compiles the game's code on a spare thread while the title shows.</summary>
/// <remarks>The runtime would compile each method at its first call: some hundreds in the frame of a battle's first blow.</remarks>
static class CodeWarmup
{
    const BindingFlags ALL =
        BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    public static Thread Start()
    {
        var thread = new Thread(CompileAll)
        {
            Name = nameof(CodeWarmup),
            IsBackground = true,
            Priority = ThreadPriority.BelowNormal,
        };
        thread.Start();
        return thread;
    }

    static void CompileAll()
    {
        Thread.Sleep(TimeSpan.FromSeconds(3)); // the title comes first, and would wait for the same compiler
        Assembly[] assemblies = [typeof(Engine).Assembly, typeof(InGameCharacter).Assembly, typeof(BattleWork).Assembly];
        foreach (var type in assemblies.Distinct().SelectMany(assembly => assembly.GetTypes()))
        foreach (var method in type.GetMethods(ALL).Concat<MethodBase>(type.GetConstructors(ALL)))
            if (HasCodeOfItsOwn(method))
                Compile(method.MethodHandle);
        DateTimeStringUtils.GetDateTimeString(DateTime.UnixEpoch); // the first date that is written fetches the tables of its culture
    }

    // Generic code is made for each use, and the uses aren't known here.
    static bool HasCodeOfItsOwn(MethodBase method) =>
        method is { IsAbstract: false, ContainsGenericParameters: false, DeclaringType.ContainsGenericParameters: false }
        && method.GetMethodBody() is not null;

    static void Compile(RuntimeMethodHandle method)
    {
        // A virtual method is passed over until somebody has asked where it starts.
        method.GetFunctionPointer();
        RuntimeHelpers.PrepareMethod(method);
    }
}
