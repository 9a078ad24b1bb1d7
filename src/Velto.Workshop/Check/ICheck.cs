using Velto.Server;

namespace Velto.Workshop;

/// <summary>One rule that the game's data keeps. Checks are found by type: a new one is one class.</summary>
interface ICheck
{
    IEnumerable<Finding> Run(GameData data);
}
