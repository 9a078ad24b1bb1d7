using Velto.Workshop;

namespace Velto.Tests;

public class ChatBoardTests : EngineTest
{
    [Fact]
    public void WhoReadsOlderMessagesKeepsHisPlace()
    {
        ScreenStage.Prepare();
        var list = new ChatMessageList(100);
        var said = 0;
        void Say(bool isSelf = false)
        {
            var message = ChatBoardSamples.Say(said++);
            message.IsSelf = isSelf;
            list.AddMessage(message);
            Engine.Turn();
        }
        while (said < 100)
            Say();
        var board = Engine.SceneRoot.AddChild<ChatBoard>();
        var table = board.Object.AllBelow<VeltoVerticalList>().Single();
        board.UpdateList(list);
        Engine.Turn(2);
        Assert.Equal(table.Reach, table.Position);
        Say();
        Assert.Equal(table.Reach, table.Position);

        // The oldest go meanwhile, and whoever has said the line above is blocked.
        table.Position = new(0, table.TopOf(50) + 10);
        Engine.Turn();
        var read = list[51];
        var above = table.TopOf(51) - table.Position.Y;
        for (var i = 0; i < 10; i++)
            Say();
        list.RemoveMessagesOf(list[list.ToList().IndexOf(read) - 1].UserId);
        Engine.Turn();
        Assert.Equal(table.TopOf(list.ToList().IndexOf(read)) - above, table.Position.Y, 0.1f);

        Say(isSelf: true);
        Assert.Equal(table.Reach, table.Position);

        // Old words of his own lead him nowhere when the one who has spoken since is blocked.
        Say();
        table.Position = new(0, table.TopOf(50));
        Engine.Turn();
        list.RemoveMessagesOf(list.GetLatestMessage()!.UserId);
        Engine.Turn();
        Assert.True(list.GetLatestMessage()!.IsSelf);
        Assert.NotEqual(table.Reach, table.Position);

        // Another talk begins at its end.
        table.Position = default;
        var other = new ChatMessageList();
        for (var i = 0; i < 40; i++)
            other.AddMessage(ChatBoardSamples.Say(i));
        board.UpdateList(other);
        Engine.Turn();
        Assert.Equal(table.Reach, table.Position);
    }
}
