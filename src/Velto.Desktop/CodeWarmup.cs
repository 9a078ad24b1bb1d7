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

    /// <summary>Those that the first blow of a fight fills.</summary>
    static readonly Type[] Collections = [typeof(OrderedDictionary<SkillEffectType, object>), typeof(OrderedDictionary<string, long>)];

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
        foreach (var written in Compiled.SelectMany(assembly => assembly.GetTypes()))
        {
            var type = written.ContainsGenericParameters ? ForClasses(written.GetGenericArguments(), written.MakeGenericType) : written;
            if (type is null)
                continue;
            CompileMethods(type);
            if (type.IsValueType && typeof(IAsyncStateMachine).IsAssignableFrom(type))
                CompileRoutine(type);
        }
        foreach (var collection in Collections)
            CompileWithNested(collection);
        FillTables();
    }

    // All classes share one code: it is made for the least that the parameters ask for.
    static T? ForClasses<T>(Type[] parameters, Func<Type[], T> make)
        where T : class
    {
        var given = new Type[parameters.Length];
        foreach (var (i, parameter) in parameters.Index())
        {
            var isClass = !parameter.GenericParameterAttributes.HasFlag(GenericParameterAttributes.NotNullableValueTypeConstraint);
            switch (parameter.GetGenericParameterConstraints())
            {
                case [] when isClass:
                    given[i] = typeof(object);
                    break;
                case [{ ContainsGenericParameters: false } wanted] when isClass && !IsMadeInside(parameter, wanted):
                    given[i] = wanted;
                    break;
                default:
                    return null;
            }
        }
        return make(given);
    }

    static bool IsMadeInside(Type parameter, Type wanted) =>
        wanted.IsAbstract && parameter.GenericParameterAttributes.HasFlag(GenericParameterAttributes.DefaultConstructorConstraint);

    static void CompileWithNested(Type collection)
    {
        CompileMethods(collection);
        foreach (var nested in collection.GetNestedTypes(ALL))
            if (nested.GetGenericArguments().Length == collection.GenericTypeArguments.Length)
                CompileWithNested(nested.MakeGenericType(collection.GenericTypeArguments));
    }

    // Made at the first use, which else comes in the middle of a fight.
    static void FillTables()
    {
        DateTimeStringUtils.GetDateTimeString(DateTime.UnixEpoch); // of the culture in which dates are written
        EnumUtils.TryParse<InGameCameraInfo.InternalSkeletonType>(null, ignoreCase: false, out _); // of the bodies that cameras look at
        BinaryUtils.Serialize(new BattleMyScore()); // of what a battle stores at the first blow
        FontFace.Of(TextFace.Medium).For(LETTER_OF_NO_FONT); // of the machine's fonts: players write in all scripts
    }

    static void CompileMethods(Type type)
    {
        foreach (var written in type.GetMethods(ALL).Concat<MethodBase>(type.GetConstructors(ALL)))
        {
            var method = written is MethodInfo { IsGenericMethodDefinition: true } generic
                ? ForClasses(generic.GetGenericArguments(), generic.MakeGenericMethod)
                : written;
            if (method is not null && HasCodeOfItsOwn(method))
                Compile(method.MethodHandle);
        }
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

    // Generic code for structs is made for each use, and the uses aren't known here.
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
