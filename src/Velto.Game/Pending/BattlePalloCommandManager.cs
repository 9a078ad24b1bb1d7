#nullable disable
namespace Velto;

public abstract partial class BattlePalloCommandManager : BattleCommandManagerBase
{
    public static BattlePalloCommandManager Instance => throw new NotImplementedException();
}
