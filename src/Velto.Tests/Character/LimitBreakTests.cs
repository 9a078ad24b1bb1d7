namespace Velto.Tests;

public class LimitBreakTests() : VeteranTest("2027-03-10")
{
    static CharacterLimitbreakWork Work => ServiceContainer.WorkManager.CharacterLimitBreakWork;

    protected override bool IsExpected(string error) => base.IsExpected(error) || error.Contains("sort fail");

    [Fact]
    public void AFilterThatShowsNobodyIsNotKept()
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
        var attributes = Work.CharacterListFilter.Attributes.ToArray();
        foreach (var attribute in attributes)
            Player.Tap(new($"{attribute}", nameof(CharacterCommonSortPopupView)));
        Player.Tap(new("OK", nameof(CharacterCommonSortPopupView)));
        Player.SeeNo(nameof(CharacterCommonSortPopupView));
        Assert.Equal(attributes, Work.CharacterListFilter.Attributes);
    }
}
