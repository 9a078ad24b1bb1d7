using Velto.InGame;
using Velto.Workshop;

namespace Velto.Tests;

/// <summary>The rules over two sides of plain fighters: four players with two characters each, three enemies. Nobody decides anything.</summary>
sealed class HandmadeBattle : BattleHuntWork
{
    public static HandmadeBattle Make()
    {
        ServiceContainer.VeltoUserDataManager.SaveUserData(new() { userGetBase = new() { user_id = "anna" } });
        var place = new SceneObject("Battle");
        place.Add<BattleDateTime>();
        var manager = place.Add<BattleLocalCommandManager>();
        var battle = place.Add<HandmadeBattle>();
        battle.BattleCommandManager = manager;
        battle.BattleSkill = new(new BattleHuntSkillUtils());
        manager.SetCommandFactoryManager(battle.CommandFactoryManager);
        battle.BattleData = new Arena(players: 4, characters: 2, enemies: 3).Battle;
        battle.BattleData.QuestData = new QuestData { HuntScoreRateId = "rates" };
        ServiceContainer.VeltoMasterDataManager.SaveMasterData(
            new() { hunt_score_rate = new() { data = [new() { hunt_score_rate_id = "rates" }] } }
        );
        foreach (var party in new[] { battle.PlayerParty, battle.CurrentEnemyParty })
            for (var i = 0; i < party.BattleUsers.Count; i++)
                party.BattleUsers[i].PartyIndex = i;
        battle.InitBattleData(battle.BattleData);
        return battle;
    }

    /// <summary>Gives it its controller and all view models. No command is taken unless the test hands it over.</summary>
    public BaseCommandHandler Show()
    {
        new SceneObject("Texts", Engine.Current.Root).Add<I18nHelper>();
        BattleStandIn.LoadFamilies();
        Object.Add<BattleStandIn>();
        var helper = Object.Add<BattleHuntController>().VMHelper;
        helper.Run(helper.SetupEnemyPartyVM(null));
        var players = helper.SetupPlayerPartyVM(null);
        helper.Run(players);
        Engine.Current.TurnUntil(() => players.IsEnded, "the players");
        return Object.Get<BaseCommandHandler>()!;
    }

    public void LosePlayer(string userId) => LeaveUser(userId);

    public BattleCharacter Player(int user = 0, int index = 0) => PlayerParty.BattleUsers[user].BattleCharacters[index];

    public BattleCharacter Enemy(int index = 0) => CurrentEnemyParty.BattleUsers[index].BattleCharacters[0];
}
