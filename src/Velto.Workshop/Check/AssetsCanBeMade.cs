using Velto.Server;

namespace Velto.Workshop;

/// <summary>Every model, picture, effect and sound that data or code lead to has a maker.</summary>
sealed class AssetsCanBeMade : ICheck
{
    public IEnumerable<Finding> Run(GameData data) => new Inventory(data).Missing;
}
