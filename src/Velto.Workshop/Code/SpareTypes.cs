using System.Reflection;
using System.Text.RegularExpressions;

namespace Velto.Workshop;

/// <summary>Keeps [Spare] true: it stands at the types that nothing in the game uses, and at no others.</summary>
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
