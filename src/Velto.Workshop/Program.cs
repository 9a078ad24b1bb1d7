using Velto.Workshop;

Velto.DeviceCulture.SetAside();

// Commands are found by type: a new one is one class.
var commands = typeof(Command)
    .Assembly.GetTypes()
    .Where(type => type.IsSubclassOf(typeof(Command)) && !type.IsAbstract)
    .Select(type => (Command)Activator.CreateInstance(type)!)
    .ToDictionary(command => command.Name);

if (args.Length > 0 && commands.TryGetValue(args[0], out var chosen))
    return chosen.Run(args[1..]);

foreach (var command in commands.Values)
    Console.WriteLine($"{command.Name, -10} {command.Help}");
return 2;
