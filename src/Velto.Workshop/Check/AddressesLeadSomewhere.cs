using System.Text.RegularExpressions;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>A button that opens a page on a reserved domain opens nothing. Whoever runs the game names its addresses in its settings.</summary>
sealed partial class AddressesLeadSomewhere : ICheck
{
    public IEnumerable<Finding> Run(GameData data) =>
        from file in SourceFile.Below("Velto.Game", ".cs", ".ui")
        from Match address in Reserved().Matches(file.Text)
        select new Finding(file.PlaceOf(address.Index), $"'{address.Value}' can't exist; read it from DeploymentSettings");

    [GeneratedRegex("""https?://[\w.-]*\.(example|invalid|test)\b""")]
    private static partial Regex Reserved();
}
