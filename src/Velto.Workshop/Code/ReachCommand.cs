using System.Reflection;

namespace Velto.Workshop;

sealed class ReachCommand : Command
{
    public override string Name => "reach";
    public override string Help => "tell how the game gets to a type or a method, and which members of the type nothing reaches";

    public override int Run(string[] args)
    {
        var reach = new Reach();
        var (name, method) = args is [var wanted] ? Split(wanted) : ("", null);
        var types = reach.Conventions.Types.Where(type => type.Name.Split('`')[0] == name).ToArray();
        foreach (var type in types)
            if (method is null)
                Tell(reach, type);
            else
                TellOf(reach, type, method);
        if (types.Length > 0)
            return 0;
        Console.WriteLine("Name a type of the game, or a method: ./velto reach DeckEditWork, ./velto reach DeckEditWork.Init");
        return 2;
    }

    static (string Type, string? Method) Split(string wanted) =>
        wanted.Split('.') is [var type, var method] ? (type, method) : (wanted, null);

    static void Tell(Reach reach, Type type)
    {
        if (!reach.Uses(type))
        {
            Console.WriteLine($"Nothing in the game uses {type.FullName}.");
            return;
        }
        TellWay(reach, type);
        var silent = reach.SilentMembers(type).ToArray();
        if (silent.Length > 0)
            Console.WriteLine($"Nothing in the game reaches its {string.Join(", ", silent)}.");
    }

    static void TellOf(Reach reach, Type type, string name)
    {
        var named = type.GetMethods(Reach.OWN).Where(method => Reach.WrittenAs(method) == name).ToArray();
        var running = named.Where(reach.Runs).ToArray();
        if (named.Length == 0)
            Console.WriteLine($"{type.Name} declares no {name}.");
        else if (running.Length == 0)
            Console.WriteLine($"Nothing in the game reaches {type.Name}.{name}.");
        foreach (var method in running)
            TellWay(reach, method);
    }

    static void TellWay(Reach reach, MemberInfo member)
    {
        Console.WriteLine($"The game gets to {member} from");
        foreach (var step in reach.WayTo(member).Select(Reach.NameOf).Distinct())
            Console.WriteLine($"  {step}");
    }
}
