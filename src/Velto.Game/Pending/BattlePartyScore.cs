#nullable disable
namespace Velto;

public partial class BattlePartyScore
{
    public void IncrBreakCount() => throw new NotImplementedException();
    public void AddDamage(int damage, string userId) => throw new NotImplementedException();
    public void SetDamage(int damage, string userId) => throw new NotImplementedException();
}
