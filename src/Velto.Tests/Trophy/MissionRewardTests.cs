namespace Velto.Tests;

public class MissionRewardTests() : VeteranTest("2027-03-10")
{
    [Fact]
    public void StaminaThatWouldBeLostIsNotTakenUnaskedAndTheListScrollsOn()
    {
        GoHome();
        Tap("_missionBtn");
        Player.See(nameof(TrophyListCellContent));
        var board = Engine.Root.AllBelow<TrophyTopView>().Single();
        var reward = new Reward
        {
            RewardType = RewardType.POINT,
            PointType = PointType.STAMINA,
            Quantity = VeltoCommonSetting.user.MAX_STAMINA,
        };
        var mission = new UserTrophyData
        {
            TrophyId = "mission-unknown",
            Phases = [new UserTrophyPhaseData { IsPhaseClear = true, Rewards = [reward] }],
        };

        board.Accept(new() { TrophyData = mission, HasOpenableReward = true }, default);
        Assert.DoesNotContain(board.Object.AllBelow<ScrollArea>(), static area => area.Enabled);
        Tap("CANCEL");

        Assert.False(Only<ContentBlockViewModel>().IsBlocking);
        Assert.DoesNotContain(board.Object.AllBelow<ScrollArea>(), static area => !area.Enabled);
    }

    [Fact]
    public void AWeaponForWhichThereIsNoRoomIsToBeFoundAmongTheGifts()
    {
        GoHome();
        OnServer(static player =>
        {
            player.Point("weapon_box_limit").current = player.Weapons.Count;
            player.Missions.Clear();
            player.Missions.Add(
                new()
                {
                    mission_id = "mission-normal-8",
                    open = true,
                    phase = [Phase(true), Phase(true), Phase(true), Phase(false)],
                    time = new(),
                }
            );
            return true;
        });
        Tap("_missionBtn", "TROPHY_TAB_ACIEVEMENT", new Target("_acceptButton", Number: 1));
        Player.See("EXCHANGE_AMONG_PRESENTS");

        static UserGetMissionPhaseResponseData Phase(bool isOpen) => new() { accomplish = true, open = isOpen };
    }

    [Fact]
    public void AChallengeThatWasMetOpensItsClosedBoardWhicheverPageHearsOfItFirst()
    {
        GoHome();
        var challenge = ServiceContainer.WorkManager.TrophyWork.TrophyChallengeData!.challengeTabData.CurrentTrophy!.TrophyId;
        Meet(false);
        LookAtMissions();
        Player.See(nameof(HomeChallengeMissionView));
        Player.Wait(1);
        Tap("_challengeMissionBtn");
        Player.SeeNo(nameof(HomeChallengeMissionView));

        Meet(true);
        LookAtMissions();
        Player.See("_receiptBtn");
        LookAtMissions();
        Player.See("_receiptBtn");

        void Meet(bool isMet) =>
            OnServer(player => player.Missions.Single(mission => mission.mission_id == challenge).phase[0].accomplish = isMet);

        void LookAtMissions()
        {
            Tap("_missionBtn");
            Player.See(nameof(TrophyListCellContent));
            Engine.Kernel.Events.Publish(new ContentChangeEvent { content = OutGameContentsType.Home });
            Player.See("_questBtn");
            Player.Wait(1);
        }
    }
}
