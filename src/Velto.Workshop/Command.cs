namespace Velto.Workshop;

/// <summary>One word after ./velto for those who build the game.</summary>
abstract class Command
{
    public abstract string Name { get; }
    public abstract string Help { get; }

    /// <returns>0 when all is well; the exit code of ./velto.</returns>
    public abstract int Run(string[] args);
}
