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

    [Fact]
    public void ALineTakesNoMoreThanItMayHold()
    {
        string? told = null;
        var field = Template.For<EditTextField>().Create();
        field.SetLimit(4);
        field.OnEditEnd = text => told = text;
        Engine.Turn();
        field.Object.AllBelow<TextInput>().Single().Focus();
        Keyboard.Type("Te😀apot");
        Engine.Turn();
        Assert.Equal("Te😀a", field.Text);
        Keyboard.Press(EditKey.Return);
        Engine.Turn();
        Assert.Equal("Te😀a", told);
    }
}
