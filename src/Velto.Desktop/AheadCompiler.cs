using System.Collections;
using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;
using Operand = System.Reflection.Emit.OperandType;

namespace Velto.Desktop;

/// <summary>Compiles code before somebody calls it, with all that it calls in turn.</summary>
/// <remarks>
/// Generic code is made anew for each struct that it is used with. Which these are, only the calls tell: so the instructions of every method are read,
/// those of libraries and of the runtime's generic classes too.
/// </remarks>
sealed class AheadCompiler
{
    const BindingFlags ALL =
        BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    readonly HashSet<MethodBase> _known = [];
    readonly HashSet<Type> _used = [];
    readonly HashSet<(Module, int Token, bool IsMade)> _resolved = [];
    readonly Stack<MethodBase> _left = [];

    public static void Compile(IEnumerable<Type> types)
    {
        var compiler = new AheadCompiler();
        foreach (var type in types)
        {
            if (type.ContainsGenericParameters)
                continue;
            foreach (var method in type.GetMethods(ALL).Concat<MethodBase>(type.GetConstructors(ALL)))
                compiler.Add(method);
            compiler.AddVirtual(type);
            compiler.CompileAdded();
        }
    }

    void CompileAdded()
    {
        while (_left.TryPop(out var method))
        {
            var code = method.GetMethodBody()?.GetILAsByteArray();
            if (code is not null || method.IsDefined(typeof(UnsafeAccessorAttribute)))
                Compile(method);
            if (code is not null)
                AddCalls(method, code);
        }
    }

    static void Compile(MethodBase method)
    {
        // A virtual method is passed over until somebody has asked where it starts.
        method.MethodHandle.GetFunctionPointer();
        var parameters = Parameters(method);
        RuntimeHelpers.PrepareMethod(
            method.MethodHandle,
            parameters.Length == 0 ? null : Array.ConvertAll(parameters, static type => type.TypeHandle)
        );
    }

    void Add(MethodBase method)
    {
        if (!method.IsAbstract && !method.ContainsGenericParameters && !IsCompiled(method) && _known.Add(method))
            _left.Push(method);
    }

    /// <summary>Of an object that is made: others call it through its base or its interfaces.</summary>
    void AddVirtual(Type? type)
    {
        while (type is not null && !HasNeedlessMethods(type) && _used.Add(type))
        {
            foreach (var method in type.GetMethods(ALL))
                if (method.IsVirtual)
                    Add(method);
            type = type.BaseType;
        }
    }

    // They have dozens that nobody calls.
    static bool HasNeedlessMethods(Type type) => IsOfRuntime(type) && !type.IsAssignableTo(typeof(IEnumerator));

    // The runtime's own code is, but for structs that it doesn't know.
    static bool IsCompiled(MethodBase method) =>
        method.DeclaringType is null
        || IsOfRuntime(method.DeclaringType) && !Array.Exists(Parameters(method), static type => type.IsValueType);

    static bool IsOfRuntime(Type type) => type.Assembly.FullName!.StartsWith("System.", StringComparison.Ordinal);

    static Type[] Parameters(MethodBase method) =>
        [.. method.DeclaringType!.GenericTypeArguments, .. method.IsGenericMethod ? method.GetGenericArguments() : []];

    void AddCalls(MethodBase method, byte[] code)
    {
        var ofType = method.DeclaringType!.GenericTypeArguments;
        var ofMethod = method.IsGenericMethod ? method.GetGenericArguments() : [];
        var instructions = new Instructions(code);
        while (instructions.Next())
        {
            var instruction = instructions.Current;
            if (instruction.OperandType != Operand.InlineMethod && instruction != OpCodes.Constrained)
                continue;
            var isMade = instruction == OpCodes.Newobj;
            // Outside of generic code it means the same everywhere.
            if (ofType.Length + ofMethod.Length > 0 || _resolved.Add((method.Module, instructions.Token, isMade)))
                AddUsed(method.Module.ResolveMember(instructions.Token, ofType, ofMethod)!, isMade);
        }
    }

    void AddUsed(MemberInfo member, bool isMade)
    {
        if (member is MethodBase method)
            Add(method);
        if (isMade)
        {
            AddVirtual(member.DeclaringType);
            if (member.DeclaringType!.TypeInitializer is { } ofClass)
                Add(ofClass);
        }
        if (member is Type { IsValueType: true } called) // a struct, through an interface
            AddVirtual(called);
    }
}
