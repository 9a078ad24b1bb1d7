using static Velto.GameState;

namespace Velto;

/// <summary>Makes the map of a labyrinth.</summary>
public class UserLabyrinthMapDataManager : AbsDataManager
{
    public UserLabyrinthMapDtoConverter Converter { get; } = new();
}
