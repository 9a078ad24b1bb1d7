using System.Reflection;

namespace Velto.Workshop;

/// <summary>Keeps [Spare] true: it stands at the types that nothing in the game uses, and at no others.</summary>
static class SpareTypes
{
    public static IEnumerable<string> Faults(Reach reach)
    {
        foreach (var type in reach.Conventions.Types.Where(CanBeSpare))
        {
            var isMarked = type.IsDefined(typeof(SpareAttribute));
            if (isMarked && reach.Uses(type))
                yield return $"{type.FullName} is marked [Spare], but {Reach.NameOf(reach.WayTo(type).First())} uses it";
            else if (!isMarked && !reach.Uses(type))
                yield return $"{type.FullName}: nothing in the game uses it. Delete it, or mark it [Spare] if others may want it";
        }
    }

    // What is declared inside another type goes with it; constants and attributes leave no trace in what runs.
    static bool CanBeSpare(Type type) =>
        (type.Assembly == typeof(WorkManager).Assembly || type.Assembly == typeof(Marlo.AppVersion).Assembly)
        && !type.IsNested
        && !type.Name.Contains('<')
        && type.Namespace != "Velto.Generated"
        && !type.IsSubclassOf(typeof(System.Attribute))
        && !(
            type is { IsAbstract: true, IsSealed: true }
            && type.GetMembers(Reach.OWN).All(static member => member is FieldInfo { IsLiteral: true })
        );
}
