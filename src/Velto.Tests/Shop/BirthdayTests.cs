namespace Velto.Tests;

public class BirthdayTests
{
    [Theory]
    [InlineData("1915", "11", true)]
    [InlineData("1915", "10", false)]
    [InlineData("1990", "5", true)]
    [InlineData("1990", "05", true)]
    [InlineData("1990", "012", false)]
    [InlineData("1990", "13", false)]
    [InlineData("1990", "0", false)]
    [InlineData("1990", "", false)]
    [InlineData("99", "5", false)]
    [InlineData("9999", "12", false)]
    [InlineData("abcd", "5", false)]
    public void AMonthOfBirthLiesInALifetime(string year, string month, bool isCorrect) =>
        Assert.Equal(isCorrect, ShopController.IsCorrectBirthday(year, month));

    [Fact]
    public void TheMonthMustBeOver()
    {
        DateUtils.Follow(new Desktop.ClockFrom { Passed = static () => default }); // or it could end meanwhile
        var now = DateUtils.ToDateTime(DateUtils.Now(), isLocalize: true);
        var last = now.AddMonths(-2);
        var next = now.AddMonths(1);
        Assert.True(ShopController.IsCorrectBirthday($"{last.Year}", $"{last.Month}"));
        Assert.False(ShopController.IsCorrectBirthday($"{now.Year}", $"{now.Month}"));
        Assert.False(ShopController.IsCorrectBirthday($"{next.Year}", $"{next.Month}"));
        Leftovers.Forget();
    }
}
