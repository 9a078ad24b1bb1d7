using System.Diagnostics;
using System.Reflection;
using System.Reflection.Emit;
using System.Text.RegularExpressions;

namespace Velto.Workshop;

/// <summary>Keeps [Spare] true: it stands at the types that nothing in the game uses, at the methods that do nothing, and at no others.</summary>
static partial class SpareTypes
{
    public static IEnumerable<string> Faults(Reach reach)
    {
        var asked = AskedInSources();
        foreach (var type in reach.Conventions.Types.Where(CanBeSpare))
        {
            var isMarked = type.IsDefined(typeof(SpareAttribute));
            var user =
                reach.Uses(type) ? Reach.NameOf(reach.WayTo(type).FirstOrDefault() ?? type)
                : HasConstants(type) && asked.Contains(type.Name) ? "a source that names its constants"
                : null;
            if (isMarked && user is not null)
                yield return $"{type.FullName} is marked [Spare], but is used by {user}";
            else if (!isMarked && user is null)
                yield return $"{type.FullName}: nothing in the game uses it. Delete it, or mark it [Spare] if others may want it";
        }
    }

    public static IEnumerable<string> HollowFaults(Conventions conventions)
    {
        foreach (var type in conventions.Types.Where(CanBeSpare).Where(static type => !type.IsDefined(typeof(SpareAttribute))))
        foreach (var method in type.GetMethods(Reach.OWN))
        {
            var isMarked = method.IsDefined(typeof(SpareAttribute));
            if (isMarked && !IsHollow(method))
                yield return $"{type.FullName}.{method.Name} is marked [Spare], but does something";
            else if (!isMarked && IsHollow(method))
                yield return $"{type.FullName}.{method.Name} does nothing. Delete it, or mark it [Spare] if others may call it";
        }
    }

    // A virtual one may do something elsewhere, and one that an interface asks for is virtual too. What is for debugging is empty only here.
    static bool IsHollow(MethodInfo method) =>
        !method.IsVirtual
        && !method.Name.Contains('<')
        && !method.IsDefined(typeof(ConditionalAttribute))
        && method.GetMethodBody()?.GetILAsByteArray()!.All(static step => step == OpCodes.Nop.Value || step == OpCodes.Ret.Value) == true;

    // What is declared inside another type goes with it.
    static bool CanBeSpare(Type type) =>
        (type.Assembly == typeof(WorkManager).Assembly || type.Assembly == typeof(Marlo.AppVersion).Assembly)
        && !type.IsNested
        && !type.Name.Contains('<')
        && type.Namespace != "Velto.Generated"
        && !type.IsSubclassOf(typeof(System.Attribute));

    // These, enumerations among them, leave no trace in what runs.
    static bool HasConstants(Type type) =>
        type.GetFields(Reach.OWN).Any(static field => field is { IsLiteral: true, IsPrivate: false })
        || type.GetNestedTypes(Reach.OWN).Any(HasConstants);

    /// <summary>Every name behind which a source asks for something.</summary>
    static HashSet<string> AskedInSources() =>
        [
            .. from project in (string[])["Services", "Game", "Server", "Desktop"]
            from source in SourceFile.Below($"Velto.{project}", ".cs")
            from name in Asked().Matches(source.Text)
            select name.Value,
        ];

    [GeneratedRegex(@"\b[A-Z]\w+(?=\.)|(?<=using static [\w.]*)\w+(?=;)")]
    private static partial Regex Asked();
}
