namespace Velto.Tests;

public class ChatMessageListTests
{
    static readonly DateTime Day = new(2026, 5, 1);

    static ChatMessageData At(double hours, long id, ChatMessageType type = ChatMessageType.NORMAL) =>
        new()
        {
            MessageId = id,
            Time = Day.AddHours(hours),
            MessageType = type,
            BattleId = "battle",
            Message = $"m{id}",
        };

    [Fact]
    public void MessagesStandByTimeWithALineBetweenDays()
    {
        var list = new ChatMessageList();
        Assert.True(list.AddMessage(At(10, 1)));
        Assert.True(list.AddMessage(At(30, 2)));
        Assert.True(list.AddMessage(At(9, 3)));
        Assert.False(list.AddMessage(At(11, 2)));
        Assert.Equal([3, 1, 0, 2], list.Select(message => message.MessageId));
        Assert.Equal(Day.AddDays(1), list[2].Time);
    }

    [Fact]
    public void ABattleCallsForHelpOnce()
    {
        var list = new ChatMessageList();
        Assert.True(list.AddMessage(At(1, 1, ChatMessageType.HELP_FRIEND)));
        Assert.False(list.AddMessage(At(1, 2, ChatMessageType.HELP_FRIEND)));
        Assert.True(list.AddMessage(At(1, 3, ChatMessageType.HELP_GUILD)));
    }

    [Fact]
    public void TheOldestGo()
    {
        var list = new ChatMessageList(3);
        for (var id = 1; id <= 10; id++)
            list.AddMessage(At(id, id));
        Assert.Equal([7, 8, 9, 10], list.Select(message => message.MessageId));
        Assert.True(list.AddMessage(At(11, 1)));
    }

    // The files of whispers hold these names.
    [Fact]
    public void AMessageIsStoredUnderShortNames()
    {
        var json = System.Text.Json.JsonSerializer.Serialize(
            new ChatMessageData
            {
                Name = "Ada",
                Time = Day,
                LeaderRarity = Rarity.SSR,
                Quest = new QuestData(),
            }
        );
        Assert.Contains("\"_name\":\"Ada\"", json);
        Assert.Contains($"\"_time\":{Day.Ticks}", json);
        Assert.DoesNotContain("Quest", json);
        Assert.Equal(Day, System.Text.Json.JsonSerializer.Deserialize<ChatMessageData>(json)!.Time);
    }
}
