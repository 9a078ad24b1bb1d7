using System.Reflection;
using System.Runtime.CompilerServices;

namespace Velto.Desktop;

/// <summary>Compiles the game's code on a spare thread while the title shows.</summary>
/// <remarks>The runtime would compile each method at its first call: some hundreds in the frame of a battle's first blow.</remarks>
static class CodeWarmup
{
    const BindingFlags ALL =
        BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;
    const int LETTER_OF_NO_FONT = 0xE000;
    static readonly Assembly[] Compiled =
    [
        typeof(Engine).Assembly,
        typeof(Vessa.VessaManager).Assembly,
        typeof(LoginResponseDto).Assembly,
        typeof(InGameCharacter).Assembly,
    ];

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
        foreach (var type in Compiled.SelectMany(assembly => assembly.GetTypes()))
        {
            CompileMethods(type);
            if (type is { IsValueType: true, ContainsGenericParameters: false } && typeof(IAsyncStateMachine).IsAssignableFrom(type))
                CompileRoutine(type);
        }
        FillTables();
    }

    // Made at the first use, which else comes in the middle of a fight.
    static void FillTables()
    {
        DateTimeStringUtils.GetDateTimeString(DateTime.UnixEpoch); // of the culture in which dates are written
        BinaryUtils.Serialize(new BattleMyScore()); // of what a battle stores at the first blow
        FontFace.Of(TextFace.Medium).For(LETTER_OF_NO_FONT); // of the machine's fonts: players write in all scripts
    }

    static void CompileMethods(Type type)
    {
        foreach (var method in type.GetMethods(ALL).Concat<MethodBase>(type.GetConstructors(ALL)))
            if (HasCodeOfItsOwn(method))
                Compile(method.MethodHandle);
    }

    // What begins, continues and pauses a routine is made anew for each: a battle begins a hundred while it loads.
    static void CompileRoutine(Type code)
    {
        var fields = code.GetFields(ALL).Select(static field => field.FieldType).ToArray();
        var builder = Array.Find(fields, IsRoutineBuilder);
        if (builder is null)
            return;
        Compile(builder.GetMethod(nameof(RoutineBuilder.Start))!.MakeGenericMethod(code).MethodHandle);
        foreach (var running in builder.GetNestedTypes(ALL))
            CompileMethods(running.MakeGenericType([.. builder.GenericTypeArguments, code]));
        var pause = builder.GetMethod(nameof(RoutineBuilder.AwaitUnsafeOnCompleted))!;
        foreach (var awaiter in fields.Where(static type => type.IsAssignableTo(typeof(ICriticalNotifyCompletion))).Distinct())
            Compile(pause.MakeGenericMethod(awaiter, code).MethodHandle);
    }

    static bool IsRoutineBuilder(Type type) =>
        type == typeof(RoutineBuilder) || type.IsGenericType && type.GetGenericTypeDefinition() == typeof(RoutineBuilder<>);

    // Other generic code is made for each use, and the uses aren't known here.
    static bool HasCodeOfItsOwn(MethodBase method) =>
        method is { IsAbstract: false, ContainsGenericParameters: false, DeclaringType.ContainsGenericParameters: false }
        && (method.GetMethodBody() is not null || method.IsDefined(typeof(UnsafeAccessorAttribute)));

    static void Compile(RuntimeMethodHandle method)
    {
        // A virtual method is passed over until somebody has asked where it starts.
        method.GetFunctionPointer();
        RuntimeHelpers.PrepareMethod(method);
    }
}
