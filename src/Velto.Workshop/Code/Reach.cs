using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;
using Operand = System.Reflection.Emit.OperandType;

namespace Velto.Workshop;

/// <summary>What can run, as the built program says: from where it begins, through all that each method calls.</summary>
/// <remarks>
/// Whatever is called through a base or an interface runs in every class of which there can be an object.
/// What is found by name or by type while the game runs is told by <see cref="Conventions"/>.
/// </remarks>
sealed class Reach
{
    public const BindingFlags OWN =
        BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    readonly Queue<MethodBase> _unread = new();

    // Each with what led to it first: the method that calls or names it, or the type that it belongs to.
    readonly Dictionary<MethodBase, MemberInfo?> _running = [];
    readonly Dictionary<Type, MemberInfo?> _named = [];

    readonly HashSet<Type> _made = [];

    /// <summary>By what they answer to, which nobody has called yet.</summary>
    readonly Dictionary<MethodBase, List<MethodBase>> _silent = [];

    public Conventions Conventions { get; } = new();

    public Reach()
    {
        foreach (var beginning in Conventions.Beginnings())
        {
            Call(beginning, null);
            while (_unread.TryDequeue(out var method))
                Read(method);
        }
    }

    public bool Runs(MethodBase method) => _running.ContainsKey(method);

    /// <summary>Whether anything that runs makes one, asks for one or calls it.</summary>
    public bool Uses(Type type) => _named.ContainsKey(type);

    /// <summary>What the game goes through to get there, the nearest first.</summary>
    public IEnumerable<MemberInfo> WayTo(MemberInfo member)
    {
        for (var at = Before(member); at is not null; at = Before(at))
            yield return at;

        MemberInfo? Before(MemberInfo at) => at is Type type ? _named.GetValueOrDefault(type) : _running.GetValueOrDefault((MethodBase)at);
    }

    /// <summary>What was written in the type and never runs; a property when neither half of it does.</summary>
    public IEnumerable<string> SilentMembers(Type type) =>
        from method in type.GetMethods(OWN)
        where !method.IsAbstract && !(method.IsDefined(typeof(CompilerGeneratedAttribute)) && !IsHalf(method))
        group method by WrittenAs(method) into member
        where !member.Any(Runs)
        select member.Key;

    /// <summary>A property's name for either half of it.</summary>
    public static string WrittenAs(MethodInfo method) => method.IsSpecialName ? method.Name[(method.Name.IndexOf('_') + 1)..] : method.Name;

    // The compiler writes these for "{ get; set; }".
    static bool IsHalf(MethodInfo method) => method.Name.StartsWith("get_") || method.Name.StartsWith("set_");

    public static string NameOf(MemberInfo member)
    {
        // A lambda, and a method that waits, are classes of their own inside the one in which they were written.
        var name = Written(member);
        var type = member as Type ?? member.DeclaringType!;
        while (type.Name.Contains('<'))
        {
            name = Written(type) is { Length: > 0 } written ? written : name;
            type = type.DeclaringType!;
        }
        return name.Length == 0 || member is Type && name == Written(type) ? Written(type) : $"{Written(type)}.{name}";
    }

    static string Written(MemberInfo member) => member.Name.Split('<', '>') is [_, var written, ..] ? written : member.Name.Split('`')[0];

    bool IsOurs(Type type) => Conventions.Assemblies.Contains(type.Assembly);

    void Call(MethodBase method, MemberInfo? from)
    {
        // A method that is given a type may make one: Add<T>().
        foreach (var type in method.IsGenericMethod ? method.GetGenericArguments() : [])
            Make(type, from);
        Make(method.DeclaringType!.GetGenericArguments(), from);
        Name(method.DeclaringType, from);
        if (!IsOurs(method.DeclaringType) || Conventions.IsOutside(method.DeclaringType))
            return;
        method = Plain(method);
        if (!_running.TryAdd(method, from))
            return;
        _unread.Enqueue(method);
        if (method is ConstructorInfo { IsStatic: false })
            Make(method.DeclaringType!, from);
        if (_silent.Remove(method, out var answering))
            foreach (var each in answering)
                Call(each, from);
    }

    /// <summary>It is spoken of, but there need not be one.</summary>
    void Name(Type type, MemberInfo? from)
    {
        type = Item(type);
        if (type.IsGenericParameter)
            return;
        foreach (var argument in type.GetGenericArguments())
            Name(argument, from);
        type = Plain(type);
        if (!IsOurs(type) || !_named.TryAdd(type, from))
            return;
        if (type.TypeInitializer is { } first)
            Call(first, from);
        foreach (var other in (Type?[])[type.BaseType, type.DeclaringType, .. type.GetInterfaces()])
            if (other is not null)
                Name(other, from);
    }

    void Make(Type[] types, MemberInfo? from)
    {
        foreach (var type in types)
            Make(type, from);
    }

    /// <summary>There can be one: what is called through its bases and interfaces runs in it.</summary>
    void Make(Type type, MemberInfo? from)
    {
        type = Item(type);
        if (type.IsGenericParameter)
            return;
        Name(type, from);
        Make(type.GetGenericArguments(), from);
        type = Plain(type);
        if (!IsOurs(type) || !_made.Add(type) || type.IsInterface)
            return;
        if (type.BaseType is { } above)
            Make(above, from);
        foreach (var part in Conventions.PartsOf(type))
            Make(part, type);
        // What is read from a file or a call fills fields that no code writes.
        if (!Conventions.IsShelf(type))
            foreach (var field in type.GetFields(OWN))
                Name(field.FieldType, type);
        if (type.GetConstructor(OWN & ~BindingFlags.Static, []) is { } constructor)
            Call(constructor, type);
        foreach (var method in type.GetMethods(OWN))
            if (method.IsVirtual && Plain(method.GetBaseDefinition()) is var asked && asked != method)
                Answer(asked, method, type);
        foreach (var face in type.GetInterfaces())
        {
            var map = type.GetInterfaceMap(face);
            foreach (var (asked, answering) in map.InterfaceMethods.Zip(map.TargetMethods))
                Answer(Plain(asked), Plain(answering), type);
        }
    }

    // What others than we ask for, like Dispose, may be called at any time.
    void Answer(MethodBase asked, MethodBase answering, Type from)
    {
        if (!IsOurs(asked.DeclaringType!) || Runs(asked))
            Call(answering, from);
        else if (_silent.TryGetValue(asked, out var others))
            others.Add(answering);
        else
            _silent[asked] = [answering];
    }

    /// <summary>Of an array, a pointer or a reference.</summary>
    static Type Item(Type type) => type.HasElementType ? Item(type.GetElementType()!) : type;

    static Type Plain(Type type) => type.IsGenericType ? type.GetGenericTypeDefinition() : type;

    /// <summary>As it was written: one for all types that it can be given, and in the class that declares it.</summary>
    static MethodBase Plain(MethodBase method) =>
        method.IsGenericMethod || method.DeclaringType!.IsGenericType || method.ReflectedType != method.DeclaringType
            ? method.Module.ResolveMethod(method.MetadataToken)!
            : method;

    void Read(MethodBase method)
    {
        foreach (var parameter in method.GetParameters())
            Name(parameter.ParameterType, method);
        if (method is MethodInfo { ReturnType: var returned })
            Name(returned, method);
        if (Conventions.IsShelf(method.DeclaringType!))
        {
            if (method is MethodInfo { ReturnType: var handedOut })
                Make(handedOut, method);
            return;
        }
        if (method.GetMethodBody() is not { } body)
            return;
        foreach (var local in body.LocalVariables)
            Name(local.LocalType, method);
        var instructions = new Instructions(body.GetILAsByteArray()!);
        while (instructions.Next())
            Follow(instructions, method);
    }

    void Follow(in Instructions instruction, MethodBase method)
    {
        switch (instruction.Current.OperandType)
        {
            case Operand.InlineString:
                foreach (var type in Conventions.CalledSo(method.Module.ResolveString(instruction.Token)))
                    Make(type, method);
                break;
            case Operand.InlineMethod or Operand.InlineField or Operand.InlineType or Operand.InlineTok:
                var ofType = method.DeclaringType!.GetGenericArguments();
                var ofMethod = method.IsGenericMethod ? method.GetGenericArguments() : null;
                switch (method.Module.ResolveMember(instruction.Token, ofType, ofMethod))
                {
                    case MethodBase called:
                        Call(called, method);
                        break;
                    case FieldInfo field:
                        Name(field.DeclaringType!, method);
                        Name(field.FieldType, method);
                        break;
                    // typeof(X) hands it to somebody who may make one.
                    case Type type when instruction.Current == OpCodes.Ldtoken:
                        Make(type, method);
                        break;
                    case Type type:
                        Name(type, method);
                        break;
                }
                break;
        }
    }
}
