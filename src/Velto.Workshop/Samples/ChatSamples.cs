namespace Velto.Workshop;

static class ChatBoardSamples
{
    static readonly string[] Words =
    [
        "Fair tide!",
        "Has anybody seen my other shoe?",
        "The bell at Mossgate has rung thirteen. Again. Nobody has complained yet, which is what worries me.",
        "<size=9999>W",
        "Soup first.",
    ];

    [Sample]
    static void Talk(ChatBoard board) => Show(board, Say(0), Say(1), Say(2), Stamp(3), Say(4));

    [Sample]
    static void Invitation(ChatBoard board) =>
        Show(
            board,
            Say(1),
            Of(
                2,
                ChatMessageType.INVITE,
                "Join our group!",
                static invitation =>
                {
                    invitation.InviteGroupName = "The hall";
                    invitation.InviteGroupMemberCount = 7;
                }
            )
        );

    [Sample]
    static void Help(ChatBoard board) =>
        Show(board, Call(1, ChatMessageType.HELP_FRIEND), Call(2, ChatMessageType.HELP_GROUP), Call(3, ChatMessageType.HELP_GUILD));

    /// <summary>As much as a message may hold, from names as wide as they may be.</summary>
    [Sample]
    static void Longest(ChatBoard board)
    {
        Show(
            board,
            Of(1, ChatMessageType.NORMAL, new('W', 140), Widen),
            Of(4, ChatMessageType.NORMAL, string.Concat(Enumerable.Repeat("Soup! ", 23)), Widen),
            Of(6, ChatMessageType.INVITE, new('W', 140), Widen),
            Of(
                7,
                ChatMessageType.NORMAL,
                "Z" + string.Concat(Enumerable.Repeat("\u0310\u0323", 60)) + " \u202Ebackwards \u2603 \ud83d\ude00",
                Widen
            )
        );

        static void Widen(ChatMessageData message)
        {
            message.Name = new('W', 10);
            message.InviteGroupName = new('W', 20);
            message.InviteGroupMemberCount = 20;
        }
    }

    [Sample]
    static void Nothing(ChatBoard board) => board.UpdateList(null);

    static void Show(ChatBoard board, params ChatMessageData[] messages)
    {
        Examples.UseSettings();
        var list = new ChatMessageList();
        list.AddMessage(Of(9, ChatMessageType.NORMAL, "Good night.", static old => old.Time = old.Time.AddDays(-1)));
        foreach (var message in messages)
            list.AddMessage(message);
        board.UpdateList(list);
    }

    /// <summary>Something that one of several people says.</summary>
    public static ChatMessageData Say(int number) => Of(number, ChatMessageType.NORMAL, Words[number % Words.Length]);

    static ChatMessageData Stamp(int number) => Of(number, ChatMessageType.STAMP, "", static message => message.StampId = "stamp_aria");

    static ChatMessageData Call(int number, ChatMessageType type) =>
        Of(
            number,
            type,
            "Help, please!",
            call =>
            {
                call.BattleId = $"{number}";
                call.Quest = Quests.Battle();
            }
        );

    static ChatMessageData Of(int number, ChatMessageType type, string text, Action<ChatMessageData>? change = null)
    {
        var speaker = Examples.CharacterOf(number % 6);
        var message = new ChatMessageData
        {
            MessageId = number + 1,
            MessageType = type,
            Message = text,
            Name = speaker.Name,
            UserId = speaker.Name,
            IsSelf = number % 5 == 4,
            LeaderAssetId = speaker.AssetId,
            LeaderRarity = speaker.Rarity,
            Time = DateUtils.UtcNowDateTime().AddSeconds(number - 10),
        };
        change?.Invoke(message);
        return message;
    }
}

static class ChatHelpBattlePopupSamples
{
    [Sample]
    static void OneWaveLeft(ChatHelpBattlePopupViewModel popup)
    {
        popup.PopupData = new GenericPopupData { Title = I18nHelper.Get("CHAT_HELP_TITLE") };
        popup.BattleData = new()
        {
            IsAvailable = true,
            IsConditionSatisfied = true,
            QuestRescueData = RecommendQuestContentViewSamples.Rescue(2, StaminaCampaignType.NONE).QuestRescueData,
        };
    }
}
