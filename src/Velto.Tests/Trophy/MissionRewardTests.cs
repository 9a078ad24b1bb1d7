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
}
