namespace Velto.Tests;

public class TypedTextTests
{
    [Fact]
    public void EachLetterComesWithItsTagsClosed() =>
        Assert.Equal(
            [
                "<color=#123456>a</color>",
                "<color=#123456>a<b>b</color></b>",
                "<color=#123456>a<b>b</b></color>",
                "<color=#123456>a<b>b</b><</color>",
            ],
            TypedText.Stages("<color=#123456>a<b>b</b><", static _ => 1).Select(static stage => stage.Shown)
        );

    [Fact]
    public void AWordThatWillNotFitBeginsOnTheNextLine() =>
        Assert.Contains(
            "to the\nb",
            TypedText.Stages("to the beach", static text => text.Length > 8 ? 2 : 1).Select(static stage => stage.Shown)
        );
}
