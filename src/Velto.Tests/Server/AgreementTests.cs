using Velto.Server;

namespace Velto.Tests;

/// <summary>Client and services reckon the same things, each by itself; what one shows the other must grant.</summary>
public class AgreementTests
{
    [Fact]
    public void WhatIsOpenAndWhatAPartyIsWorthIsTheSameOnBothSides()
    {
        using var server = SteadyServer.Start(new() { Seed = 1 });
        using var player = new ApiClient(server).Login();
        Compare();

        player.Batch(new AdvReadRequestDto("quest-main-1-1", false, 0));
        player.Win("quest-main-1-2");
        var sword = player
            .Batch(new UserGetWeaponRequestDto(0))
            .userGetWeapon.list.Single(weapon => weapon.weapon_id == "weapon-sword-harbour-issue")
            .user_weapon_id;
        player.Batch(new WeaponEnhanceRequestDto(sword, [], [new() { item_id = "item-elbow-grease", quantity = 5 }], [], 0));
        player.Batch(new WeaponUpdateSkillTreeRequestDto(sword, 1, 0));
        player.Batch(
            new GachaDrawRequestDto("gacha-first-day", player.Batch(new GachaCreateTokenRequestDto(0)).gachaCreateToken.token, 1, 0, 0)
        );
        Compare();

        player.PlayTheFirstChapterOn(server.Api.Data);
        Compare();

        // A quest that wants more rank or power is listed all the same.
        static bool CanBeStarted(IQuestData quest) =>
            GameSession.Works.UserQuestDataManager.IsOpenQuest(quest)
            && GameSession.Works.QuestWork.CheckUnsatisfiedQuestStartParamConditions(quest) is [];

        static bool IsOpen(Call call, string quest)
        {
            try
            {
                QuestBook.DemandOpen(call, call.Data.Get<QuestMasterResponseData>(quest));
            }
            catch (Refusal)
            {
                return false;
            }
            return true;
        }

        void Compare()
        {
            using var game = new GameSession(server).Enter();
            player.Login(); // the game has taken the ticket over
            var works = GameSession.Works;
            var call = server.Api.Between(store => new Call
            {
                Player = store.Find<Player>(store.IdOf("ticket", player.Ticket!))!,
                Data = server.Api.Data,
                Store = store,
                Random = new(),
                Passes = server.Api.Passes,
                Now = server.Api.Now,
            });
            Assert.Equal(works.UserDeckDataManager.GetAllDataList()[0].TotalPower, call.Player.Power(call));
            foreach (var set in server.Api.Data.All<ConditionSetMasterResponseData>())
                Assert.True(
                    works.ConditionDataManager.CheckConditionSetSatisfied(set.set_id) == Conditions.Met(call, set.set_id),
                    $"'{set.set_id}' is {(Conditions.Met(call, set.set_id) ? "met only here" : "met only in the game")}"
                );
            foreach (var quest in works.UserQuestDataManager.GetAllDataList())
                Assert.True(
                    CanBeStarted(quest) == IsOpen(call, quest.QuestId),
                    $"'{quest.QuestId}' is {(IsOpen(call, quest.QuestId) ? "open only here" : "open only in the game")}"
                );
        }
    }
}
