namespace Velto.Tests;

public class LimitBreakTests() : VeteranTest("2027-03-10")
{
    static CharacterLimitbreakWork Work => ServiceContainer.WorkManager.CharacterLimitBreakWork;

    [Fact]
    public void WithoutAnElementEverybodyIsShownInTheNewOrder()
    {
        GoHome();
        Engine.Kernel.Events.Publish(new ContentChangeEvent { content = OutGameContentsType.CharacterLimitBreak });
        foreach (var words in (string[])["TUTORIAL_CHARA_LIMITBREAK_0", "TUTORIAL_CHARA_LIMITBREAK_1"])
        {
            Player.See(words);
            Player.Wait(3);
            Player.Tap(nameof(TutorialMessage));
        }
        Only<CharacterLimitBreakViewModel>().ExecuteCharaLimitBreakShowSortPopup();
        var everybody = Work.TargetCandidateCharacterList.Select(static each => each.CharaData).ToList();
        foreach (var attribute in Work.CharacterListFilter.Attributes.ToArray())
            Player.Tap(new($"{attribute}", nameof(CharacterCommonSortPopupView)));
        Player.Tap(new("WEAPON_CHARA_SORT_HP", nameof(CharacterCommonSortPopupView)));
        Player.Tap(new("OK", nameof(CharacterCommonSortPopupView)));
        Player.SeeNo(nameof(CharacterCommonSortPopupView));
        Player.See(new("WEAPON_CHARA_SORT_HP", nameof(CultivationFooterView)));
        Assert.Equal(
            everybody.Select(static each => each.Param!.Hp).OrderDescending(),
            Work.TargetCandidateCharacterList.Select(static each => each.CharaData.Param!.Hp)
        );
    }
}
