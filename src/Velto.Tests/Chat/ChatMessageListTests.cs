namespace Velto.Tests;

public class ChatMessageListTests
{
    static readonly DateTime Day = new(2026, 5, 1, 0, 0, 0, DateTimeKind.Local);

    static ChatMessageData At(double hours, long id, ChatMessageType type = ChatMessageType.NORMAL) =>
        new()
        {
            MessageId = id,
            Time = Day.AddHours(hours).ToUniversalTime(),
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
        Assert.Equal(Day.AddDays(1), list[2].Time.ToLocalTime());
    }

    [Fact]
    public void OnlyABattlesLatestCallForHelpStands()
    {
        var list = new ChatMessageList();
        Assert.True(list.AddMessage(At(1, 1, ChatMessageType.HELP_FRIEND)));
        Assert.True(list.AddMessage(At(1, 2, ChatMessageType.HELP_GUILD)));
        Assert.True(list.AddMessage(At(30, 4, ChatMessageType.HELP_FRIEND)));
        Assert.False(list.AddMessage(At(2, 3, ChatMessageType.HELP_FRIEND)));
        Assert.False(list.AddMessage(At(1, 1, ChatMessageType.HELP_FRIEND)));
        Assert.Equal([2, 0, 4], list.Select(message => message.MessageId));
    }

    [Fact]
    public void WhatSomebodyHasSaidCanBeTakenOutAndHeardAnew()
    {
        var list = new ChatMessageList();
        foreach (var (hours, id, who) in new[] { (1, 1, "ben"), (30, 2, "cid"), (60, 3, "ben") })
        {
            var message = At(hours, id);
            message.UserId = who;
            list.AddMessage(message);
        }
        list.RemoveMessagesOf("cid");
        Assert.Equal([1, 0, 3], list.Select(message => message.MessageId));
        Assert.True(list.AddMessage(At(30, 2)));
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
                Time = Day.ToUniversalTime(),
                LeaderRarity = Rarity.SSR,
                Quest = new QuestData(),
            }
        );
        Assert.Contains("\"_name\":\"Ada\"", json);
        Assert.Contains($"\"_utc\":{Day.ToUniversalTime().Ticks}", json);
        Assert.DoesNotContain("Quest", json);
        // Older games kept the time of the clock on the wall.
        foreach (var stored in (string[])[json, $"{{\"_time\":{Day.Ticks}}}"])
            Assert.Equal(Day.ToUniversalTime(), System.Text.Json.JsonSerializer.Deserialize<ChatMessageData>(stored)!.Time);
    }
}
