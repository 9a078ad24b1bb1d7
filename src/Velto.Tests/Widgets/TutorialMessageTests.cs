namespace Velto.Tests;

public class TutorialMessageTests : EngineTest
{
    [Fact]
    public void ItTypesShowsAllOnATapAndGoesAfterTheLast()
    {
        Engine.Root.AddChild<I18nHelper>();
        var message = Engine.SceneRoot.AddChild<TutorialMessage>();
        var completed = 0;
        message.SetChara(TutorialMessage.Chara.VADIDEV).ShowBalloonTexts(() => completed++, ["a<b>bc</b> 1 < 2", "End"]);
        Engine.TurnSeconds(0.1f);
        Assert.Equal("a<b>b</b>", Text());
        Tap();
        Assert.Equal("a<b>bc</b> 1 < 2", Text());
        Tap();
        Assert.Equal("E", Text());
        Engine.TurnSeconds(1);
        Assert.Equal(("End", 0), (Text(), completed));
        Tap();
        Assert.Equal(1, completed);
        Assert.True(message.IsDestroyed);

        string Text() => message.Object.Find("_messageText")!.Get<Label>()!.Text;
        void Tap()
        {
            Pointer.Tap(message.Object.Find("_button")!);
            Engine.Turn(3);
        }
    }
}
