#nullable disable
namespace Velto.Tests;

/// <summary>Two sides with plain numbers, against whom nobody fights yet: four players with two characters each, three enemies.</summary>
sealed class HandmadeBattle : BattleHuntWork
{
    public static HandmadeBattle Make()
    {
        ServiceContainer.VeltoUserDataManager.SaveUserData(new() { userGetBase = new() { user_id = "player0" } });
        var place = new SceneObject("Battle");
        place.Add<BattleDateTime>();
        var manager = place.Add<BattleLocalCommandManager>();
        var battle = place.Add<HandmadeBattle>();
        battle.BattleCommandManager = manager;
        manager.SetCommandFactoryManager(battle.CommandFactoryManager);
        var data = battle.BattleData = new() { BattleId = "battle", HostUserId = "player0", MyUserId = "player0", QuestData = new QuestData { HuntScoreRateId = "rates" } };
        data.SetBattleParty(new BattleParty(BattleUtility.GetUserPartyId(), [.. Enumerable.Range(0, 4).Select(static i => User($"player{i}", i, 2, static (user, index) => BattleUtility.GetUserBattleCharacterId(user, index)))], 0).SetBattleData(data));
        var wave = new Wave();
        wave.SetEnemyParty(data, new BattleParty(BattleUtility.GetEnemyPartyId(0), [.. Enumerable.Range(0, 3).Select(static i => User(BattleUtility.GetEnemyUserId(0, i), i, 1, (_, _) => BattleUtility.GetEnemyBattleCharacterId(0, i)))], 0).SetBattleData(data));
        data.Stage = new() { Waves = [wave] };
        foreach (var party in new[] { data.Party, wave.EnemyParty })
            foreach (var user in party.BattleUsers) user.SetBattleParty(party);
        battle.InitBattleData(data);
        return battle;
    }

    static BattleUser User(string id, int place, int count, Func<string, int, string> name)
    {
        var user = new BattleUser
        {
            Id = id, Name = id, PartyIndex = place, IsActive = true, IsWaveActive = true, IsMyUser = place == 0 && !BattleUtility.IsEnemyUser(id),
            BattleCharacters = [.. Enumerable.Range(0, count).Select(index => Character(name(id, index), index))],
        };
        foreach (var character in user.BattleCharacters) character.SetBattleUser(user);
        user.SetActiveBattleCharacter(user.BattleCharacters[0]);
        return user;
    }

    static BattleCharacter Character(string id, int index)
    {
        var character = new BattleCharacter { Id = id, Name = id, Index = index, BreakThreshold = 100, ChainSkill = [], ChargeSkill = [] };
        character.InitParam(new ParameterData { Hp = 2000, PhysicalAttack = 1000, PhysicalDefense = 1100, MagicAttack = 1000, MagicDefense = 1100, Speed = 100 }, index == 0, 0, 0.2, 0);
        return character;
    }

    public BattleCharacter Player(int user = 0, int index = 0) => PlayerParty.BattleUsers[user].BattleCharacters[index];
    public BattleCharacter Enemy(int index = 0) => CurrentEnemyParty.BattleUsers[index].BattleCharacters[0];
}
