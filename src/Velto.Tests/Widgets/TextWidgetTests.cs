namespace Velto.Tests;

/// <summary>Texts that are typed, by the game or by the player.</summary>
public class TextWidgetTests : EngineTest
{
    [Fact]
    public void ALineIsTypedOutAndItsEndIsToldOnce()
    {
        var ends = 0;
        var line = Template.For<TextEffect>().Create();
        var shown = line.Object.Get<Label>()!;
        line.UpdateText("0123456789", 1, () => ends++);
        Engine.TurnSeconds(0.56f);
        Assert.StartsWith("01234<", shown.Text);
        line.Skip();
        Engine.TurnSeconds(1);
        Assert.Equal(("0123456789", 1), (shown.Text, ends));
    }

    [Theory]
    [InlineData(4, "Te\U0001F600apot", "Teap")]
    [InlineData(10, "Teapot", "Teapot")]
    public void WhatThePlayerHasWrittenIsCutAtItsEnd(int limit, string typed, string kept)
    {
        string? told = null;
        var field = Template.For<EditTextField>().Create();
        field.SetLimit(limit);
        field.OnEditEnd = text => told = text;
        field.EditEndHandler(typed);
        Assert.Equal((kept, kept), (told, field.Text));
    }
}
