using Velto.Server;

namespace Velto.Workshop;

/// <summary>Every component class can be built, with all its members filled and every button large enough for a finger.</summary>
sealed class LayoutsAreWhole : ICheck
{
    public IEnumerable<Finding> Run(GameData data)
    {
        using var engine = new Engine();
        return
        [
            .. Layouts
                .Check("Velto.Engine", "Velto.Game", "Velto.Desktop", "Velto.Workshop")
                .Select(static fault => new Finding(new(fault.File, fault.Line), fault.Text)),
        ];
    }
}
