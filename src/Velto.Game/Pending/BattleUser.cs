#nullable disable
namespace Velto;

public partial class BattleUser
{
    public int PartyIndex { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public string Name { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public string Id { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public BattleCharacter[] BattleCharacters { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public bool IsNpc { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public bool IsHelper { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public bool IsGuildMember { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public bool IsFriend { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public bool IsXBoost { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public Dictionary<WarpMaterialEffectType, double> WarpMaterialInfo { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public bool IsActive { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public bool IsLevelSync { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public int Rank { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public bool IsMyUser { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public int ContinueCount { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public event Action<BattleUser, BattleCharacter, bool> OnCharacterChanged { add => throw new NotImplementedException(); remove => throw new NotImplementedException(); }
    public void SetActiveBattleCharacter(BattleCharacter character) => throw new NotImplementedException();
    public void SetBattleUserStatus(BattleUserStatus status) => throw new NotImplementedException();
    public void SetCharacterChangeCooldownTime(int milliseconds) => throw new NotImplementedException();
    public void InitAuto() => throw new NotImplementedException();
    public BattleUser SetBattleParty(BattleParty party) => throw new NotImplementedException();
}
