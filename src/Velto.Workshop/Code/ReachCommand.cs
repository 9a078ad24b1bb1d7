using System.Reflection;

namespace Velto.Workshop;

sealed class ReachCommand : Command
{
    public override string Name => "reach";
    public override string Help => "tell how the game gets to a type, and which of its members nothing reaches";

    public override int Run(string[] args)
    {
        var reach = new Reach();
        var types = args.Length == 1 ? reach.Conventions.Types.Where(type => type.Name.Split('`')[0] == args[0]).ToArray() : [];
        foreach (var type in types)
            Tell(reach, type);
        if (types.Length > 0)
            return 0;
        Console.WriteLine("Name a type of the game: ./velto reach DeckEditWork");
        return 2;
    }

    static void Tell(Reach reach, Type type)
    {
        if (!reach.Uses(type))
        {
            Console.WriteLine($"Nothing in the game uses {type.FullName}.");
            return;
        }
        Console.WriteLine($"The game gets to {type.FullName} from");
        foreach (var step in reach.WayTo(type).Select(Reach.NameOf).Distinct())
            Console.WriteLine($"  {step}");
        var silent = reach.SilentMembers(type).ToArray();
        if (silent.Length > 0)
            Console.WriteLine($"Nothing in the game reaches its {string.Join(", ", silent)}.");
    }
}
