namespace Velto.Tests;

public class DateTests : EngineTest
{
    const long Second = 1000,
        Minute = 60 * Second,
        Hour = 60 * Minute,
        Day = 24 * Hour;

    public DateTests()
    {
        var texts = new SceneObject("Texts") { Active = false };
        texts
            .Add<I18nHelper>()
            ._i18nTexts.Add(
                new TextAsset
                {
                    Name = "time_en",
                    Text = "DAY = {0}d \nHOUR={0}h\nMINUTE = {0}m\nSECOND = {0}s\nBEFORE = \\nago = then\n  // HOUR = no\n= no\nnothing",
                }
            );
        texts.Active = true;
    }

    // 5 in the morning in Japan is 20:00 UTC of the day before.
    [Fact]
    public void AGameDayBeginsAtFiveInJapan()
    {
        var start = DateUtils.ToUnixTime(new DateTime(2026, 3, 1, 20, 0, 0, DateTimeKind.Utc));
        Assert.Equal(new DateTime(2026, 3, 1), DateUtils.ToServerDateTime(start - Second));
        Assert.Equal(new DateTime(2026, 3, 2), DateUtils.ToServerDateTime(start));
        Assert.False(DateUtils.IsServerDateEquals(start, start - Second));
        Assert.Equal(1, DateUtils.GetElapsedDays(start + Hour, start));
        Assert.Equal(2, DateUtils.GetElapsedDays(start, start - Second));
    }

    [Fact]
    public void TheClockFollowsTheServer()
    {
        DateUtils.Follow(new Desktop.ClockFrom { Passed = static () => default });
        var machine = DateUtils.Now();
        DateUtils.UpdateDiffUnixTime(machine + 90 * Second);
        Assert.Equal(machine + 90 * Second, DateUtils.Now());
    }

    [Fact]
    public void DaysAreCountedTowardsZero()
    {
        Assert.Equal(-1, DateUtils.GetDiffDays(0, 36 * Hour));
        Assert.Equal(1u, DateUtils.GetAfterDays(0, 36 * Hour));
        Assert.Equal(Second, DateUtils.ToUnixTime(DateTime.UnixEpoch.AddMilliseconds(1999)));
        Assert.True(DateUtils.WithIn(5, 5, 0));
        Assert.False(DateUtils.WithIn(5, null));
        Assert.Equal(202603011305, DateUtils.ToAD(new DateTime(2026, 3, 1, 13, 5, 9)));
    }

    [Fact]
    public void WhatHasAnEndOfZeroIsOverUnlessItIsACampaign()
    {
        var term = new TermData { Start = DateTime.UnixEpoch, End = DateTime.UnixEpoch };
        Assert.True(DateUtils.WithIn(DateUtils.Now(), term));
        Assert.False(new WorkUtility().CheckTerm(term));
        Assert.True(new WorkUtility().CheckTerm(null));
    }

    [Theory]
    [InlineData(30 * Second, "1m")]
    [InlineData(Hour - Second, "59m")]
    [InlineData(25 * Hour, "1d")]
    public void AgesHaveOneUnit(long diff, string expected) => Assert.Equal(expected, DateTimeStringUtils.GetRemainingTime(diff));

    [Fact]
    public void RemainingTimesLeaveOutEmptyUnits()
    {
        Assert.Equal("1d 5m", DateTimeStringUtils.GetRemainingTime(0, Day + 5 * Minute + 7 * Second, RemaingingTimeParticle.MINUTE));
        Assert.Equal("1d 5m 7s", DateTimeStringUtils.GetRemainingTime(0, Day + 5 * Minute + 7 * Second, RemaingingTimeParticle.SECOND));
        Assert.Equal("", DateTimeStringUtils.GetRemainingTime(5, 0, RemaingingTimeParticle.SECOND));
        Assert.Equal(
            "1:2:03:04",
            DateTimeStringUtils.GetRemainingTimeDigital(0, Day + 2 * Hour + 3 * Minute + 4 * Second, RemaingingTimeParticle.HOUR)
        );
        Assert.Equal(
            "1:123:04",
            DateTimeStringUtils.GetRemainingTimeDigital(0, Day + 2 * Hour + 3 * Minute + 4 * Second, RemaingingTimeParticle.DAY)
        );
        Assert.Equal("", DateTimeStringUtils.GetRemainingMinutes(0, 59 * Second));
    }

    [Fact]
    public void TextsComeFromLinesOfKeyAndValue()
    {
        Assert.Equal("\nago = then", I18nHelper.Get("BEFORE"));
        Assert.Equal("{0}h", I18nHelper.Get("HOUR"));
        Assert.Null(I18nHelper.Get("nothing"));
        Assert.Equal("", I18nHelper.Get(null));
        Assert.Contains("without a key", TakeError());
    }
}
