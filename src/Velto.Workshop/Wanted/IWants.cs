using Velto.Server;

namespace Velto.Workshop;

/// <summary>Names of assets that the game's data or code lead to. Lists are found by type: a new one is one class in this folder.</summary>
/// <remarks><c>./velto make</c> makes what they name; <c>./velto check</c> tells what nobody can make, and what is made although none of them names it.</remarks>
interface IWants
{
    IEnumerable<Want> Of(GameData data);
}
