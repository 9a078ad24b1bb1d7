/*
 * Checks the parts of the home screen one by one, without services: news pages, the daily box, the
 * login calendar, the board of challenges and the character who greets. Some tests only compare a
 * text or a list that a static method returns. The others create a view from its template, give it
 * data made by hand and look at its objects, turning the engine where something takes time. Tests
 * that need texts or templates turn the engine once before they do anything else.
 */
namespace Velto.Tests;

public class HomeTests : GameTest
{
    // Nothing is downloaded here, so that the team and the challenges have no pictures.
    protected override bool IsExpected(string error) => error.Contains("assetId") || error.Contains("btn_home_challenge");

    /// <summary>
    /// Without an id the list of news opens, with an id that one item, and an address given
    /// outright wins over the id.
    /// </summary>
    [Theory]
    // csharpier-ignore
    [InlineData(null, null, "/notice/"), InlineData("happy_box_01", null, "/notice_detail/happy_box_01"), InlineData("happy_box_01", "https://velto.test/x", "https://velto.test/x")]
    public void NewsOpenWhereTheyWereAskedFor(string? id, string? url, string page) =>
        Assert.EndsWith(page, NewsPopupView.FirstPage(new() { NewsId = id, Url = url }));

    /// <summary>
    /// Parts of a unit are dropped: 59,999 ms are 59 seconds, not a minute. At 0 there is nothing
    /// left to say.
    /// </summary>
    [Theory]
    [InlineData(0, ""), InlineData(59_999, "in 59s"), InlineData(60_000, "in 1m"), InlineData(5 * 3_600_000, "in 5h 0m")]
    public void TheNextBoxIsCountedInHoursAndAtLastInSeconds(long milliseconds, string text)
    {
        Engine.Turn();
        Assert.Equal(text, HomeHappyBoxWaiting.TimeText(milliseconds));
    }

    [Fact]
    public void APageIsReadAsLinesAndItsLinksCanBeTapped()
    {
        // The page holds the cases that are easy to break: a script, two spaces in a row, a point
        // that is nothing but a link, a link inside a sentence, and a numbered list.
        var lines = WebText.Read(
            "<body><h1>News</h1><script>alert(1)</script><div><p>Two  <b>loaves</b>.</p><ul><li><a href=\"/page/x\">More</a></li><li>Bread, <a href=\"/page/y\">warm</a></li></ul><ol><li>Anna</li><li>Ben</li></ol></div></body>"
        );
        Assert.Equal(
            [
                new(WebText.Kind.Title, "News"),
                new(WebText.Kind.Paragraph, "Two loaves."),
                new(WebText.Kind.Link, "More", "/page/x"),
                new(WebText.Kind.Point, "Bread, warm"),
                new(WebText.Kind.Link, "warm", "/page/y"),
                new(WebText.Kind.Paragraph, "1. Anna"),
                new(WebText.Kind.Paragraph, "2. Ben"),
            ],
            lines
        );
    }

    /// <summary>
    /// What counts is depth, not length. Open div tags nest 100,000 deep, and the page is refused
    /// with null. A new p ends the one before, and closed divs stand side by side, so those pages
    /// stay flat and are read.
    /// </summary>
    [Theory]
    [InlineData("<div>", 100_000, false), InlineData("<p><br>", 100_000, true), InlineData("<div><b>x</b></div>", 5000, true)]
    public void APageThatWouldKeepTheMachineBusyIsRefusedAtOnce(string part, int times, bool isRead)
    {
        var clock = System.Diagnostics.Stopwatch.StartNew();
        var lines = WebText.Read(string.Concat(Enumerable.Repeat(part, times)));
        Assert.Equal(isRead, lines is not null);
        Assert.True(clock.Elapsed.TotalSeconds < 60, $"{clock.Elapsed}");
    }

    [Fact]
    public void TheGuideNamesTheRewards()
    {
        Engine.Turn();
        var data = new LogincampaignDisplayData
        {
            nextReward = new Reward { Name = "rope", Quantity = 0 },
        };
        // A quantity of 0 leaves the name alone. A mark for which there is no reward stays in the
        // text as it was written.
        Assert.Equal("Tomorrow: rope. [FINAL_REWARD]", LogincampaignCharacterMessage.Fill("Tomorrow: [NEXT_REWARD]. [FINAL_REWARD]", data));
        data.nextReward = new Reward { Name = "rope", Quantity = 5 };
        Assert.Equal("rope ×5", LogincampaignCharacterMessage.Fill("[NEXT_REWARD]", data));
    }

    /// <summary>
    /// The numbers fit rows of five up to ten days and rows of seven beyond: 7 days fill up to 10
    /// cells, and 11 days to 14.
    /// </summary>
    [Theory]
    [InlineData(7, 10), InlineData(10, 10), InlineData(11, 14), InlineData(28, 28)]
    public void ACalendarsLastRowIsFilledUp(int days, int cells)
    {
        Engine.Turn();
        var campaign = new LogincampaignData
        {
            DailyRewardList =
            [
                .. Enumerable.Range(1, days).Select(static day => new LoginCampaignDailyReward { Day = day, RewardList = [] }),
            ],
        };
        var calendar = Template.For<LogincampaignRewards>().Create();
        calendar.Setup(new() { logincampaignData = new UserLogincampaignData(campaign) { CurrentDay = 1 } });
        var filled = calendar.Object.AllBelow<LogincampaignRewardIcon>().ToArray();
        // Only real days have an icon, while the cells that fill up the row are counted as
        // children of the same parent.
        Assert.Equal((days, cells), (filled.Length, filled[0].Object.Parent!.Children.Count));
    }

    [Theory]
    [InlineData(true, 2), InlineData(false, 3)] // today's stamp comes down before the player's eyes, unless he only has a look
    public void TheDailyBoxHasStampedWhatWasTakenBefore(bool isReceived, int stamped)
    {
        Engine.Turn();
        var box = new UserHappyBoxData
        {
            CurrentDay = 3,
            LastReceivedDate = DateTime.UnixEpoch,
            TermDate = new TermData(DateTime.UnixEpoch, DateTime.UnixEpoch.AddYears(100)),
            DailyRewardDataList =
            [
                .. Enumerable.Range(1, 7).Select(static day => new HappyBoxDailyRewardData { Day = day, RewardList = [] }),
            ],
        };
        var days = Template.For<HappyBoxRewards>().Create();
        // Index 2 is day 3, the current one. When it is being received, only days 1 and 2 are
        // stamped yet. Without a reward, day 3 is stamped too.
        days.Setup(new() { UserHappyBoxData = box, RecieveReward = isReceived ? box.DailyRewardDataList[2] : null });
        Assert.Equal(stamped, days.Object.AllBelow<HappyBoxRewardIcon>().Count(static day => day.Object.Find("_clearIcon")!.Active));
    }

    [Fact]
    public void TheBoardOfChallengesClosesWithTheLastOne()
    {
        Engine.Turn();
        var challenges = Template.For<HomeChallengeMission>().Create();
        var toggled = new List<bool>();
        challenges.OnToggled = toggled.Add;
        var data = new TrophyChallengeData
        {
            challengeTabData = new() { CurrentTrophy = new UserTrophyData { Phases = [new UserTrophyPhaseData()] } },
            stateTabData = new() { TotalState = 1 },
        };
        challenges.UpdateData(data);
        challenges.Show();
        // New data while the board is open must not open it again, or there would be a second true
        // in the list.
        challenges.UpdateData(data);
        Engine.TurnSeconds(1);
        Assert.True(challenges.IsOpen);
        challenges.DestroyView();
        // Closing takes time, so the board is asked only after a second.
        Engine.TurnSeconds(1);
        Assert.False(challenges.IsOpen);
        Assert.Equal([true, false], toggled);
    }

    [Theory]
    [InlineData(true, 1), InlineData(false, 0)]
    public void AfterEightSecondsTheNextOfTheTeamComesIfThereIsOne(bool hasNext, int asked)
    {
        Engine.Turn();
        var presentation = Template.For<HomeCharacter>().Create();
        var times = 0;
        presentation.OnNextCharacter = () => times++;
        presentation.Setup(isShowFirst: false, hasNext);
        presentation.UpdateData(new UserDeckCharacterData(new UserCharacterData { Name = "Aria" }), presentation.Show);
        // After eight seconds nothing may have been asked yet. The call has to come within the
        // ninth.
        Engine.TurnSeconds(8);
        Assert.Equal(0, times);
        Engine.TurnSeconds(1);
        Assert.Equal(asked, times);
    }

    [Fact]
    public void WhoIsAloneOnTheTeamAnswersTapsAlsoAfterTheFirstGreetingOfADay()
    {
        Engine.Turn();
        var presentation = Template.For<HomeCharacter>().Create();
        // The first greeting with nobody to follow: no next character comes to make the button
        // work again, so the greeting has to do that itself.
        presentation.Setup(isShowFirst: true, hasNext: false);
        presentation.UpdateData(new UserDeckCharacterData(new UserCharacterData { Name = "Aria" }), presentation.Show);
        Engine.TurnSeconds(7);
        Assert.True(presentation.Object.Find("_changeActionButton")!.Get<VeltoButtonBase>()!.Button.Interactable);
    }
}
