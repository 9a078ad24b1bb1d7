#nullable disable
namespace Velto;

public partial class BattleParty
{
    public BattleParty(string id, List<BattleUser> battleUsers, int waveIndex) => throw new NotImplementedException();
    public List<BattleUser> BattleUsers => throw new NotImplementedException();
    public BattlePartyScore BattlePartyScore => throw new NotImplementedException();
    public event Action<BattleCharacter, bool> OnDeadCharacter { add => throw new NotImplementedException(); remove => throw new NotImplementedException(); }
    public event Action<BattleCharacter> OnCanNotActCharacter { add => throw new NotImplementedException(); remove => throw new NotImplementedException(); }
    public event Action<BattleUser, BattleCharacter, bool> OnCharacterChange { add => throw new NotImplementedException(); remove => throw new NotImplementedException(); }
    public event Action OnAutoCancel { add => throw new NotImplementedException(); remove => throw new NotImplementedException(); }
    public void SetBattleData(BattleData battleData) => throw new NotImplementedException();
}
