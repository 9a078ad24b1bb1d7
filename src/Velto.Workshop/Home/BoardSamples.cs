namespace Velto.Workshop;

// The boards of daily gifts, with scenes that a player meets only now and then.

static class LogincampaignSamples
{
    [Sample]
    static void OnTime(Logincampaign board) => Show(board, LogincampaignCharacterDisplayType.NORMAL, days: 7);

    [Sample]
    static void Late(Logincampaign board) => Show(board, LogincampaignCharacterDisplayType.IRVANTHE_TARDY, days: 7);

    [Sample]
    static void Month(Logincampaign board) => Show(board, LogincampaignCharacterDisplayType.NORMAL, days: 28);

    static void Show(Logincampaign board, LogincampaignCharacterDisplayType entrance, int days)
    {
        var campaign = new LogincampaignData
        {
            TitleText = "A Week of Biscuits",
            DescriptionText = "One a day.",
            BannerAssetId = "campaign_biscuits",
            CharacterData = new CharacterData
            {
                AssetId = "chara_irvanthe_007_L00_M00",
                SkeletonType = "irvanthe",
                VoiceId = "voice_girl",
            },
            DailyRewardList =
            [
                .. Enumerable
                    .Range(1, days)
                    .Select(static day => new LoginCampaignDailyReward
                    {
                        Day = day,
                        RewardList = Boards.Gift(day),
                        Message1 = "Tomorrow: [NEXT_REWARD]!",
                        Message2 = "Sign here.",
                    }),
            ],
        };
        var data = new LogincampaignDisplayData
        {
            logincampaignData = new UserLogincampaignData(campaign) { CurrentDay = 3 },
            nextReward = Boards.Gift(4)[0],
            characterDisplayType = entrance,
        };
        board.Setup(data, new() { OnLoadComplate = _ => Boards.Play(board, board.Show) });
    }
}

static class HappyBoxSamples
{
    [Sample]
    static void Three(HappyBox board) => Show(board, HappyBoxCharacterGroupType.TRIO);

    [Sample]
    static void Poses(HappyBox board) => Show(board, HappyBoxCharacterGroupType.SPECIAL1);

    [Sample]
    static void Chase(HappyBox board) => Show(board, HappyBoxCharacterGroupType.SPECIAL2);

    static void Show(HappyBox board, HappyBoxCharacterGroupType type)
    {
        var box = new UserHappyBoxData
        {
            Title = "Hepsa's Bread Bin",
            CurrentDay = 3,
            LastReceivedDate = DateTime.UnixEpoch,
            TermDate = new TermData(DateTime.UnixEpoch, DateTime.UnixEpoch.AddYears(100)),
            DailyRewardDataList =
            [
                .. Enumerable
                    .Range(1, 7)
                    .Select(static day => new HappyBoxDailyRewardData { Day = day, RewardList = [Prizes.Stones(5 * day)] }),
            ],
        };
        var group = new HappyBoxCharacterGroupData
        {
            Type = type,
            CharacterList =
            [
                Person("human", 2, "Found this."),
                Person("giant", 12, "It is this big. I measured."),
                Person("irvanthe", 7, "Wait for me!"),
            ],
        };
        board.Setup(
            new()
            {
                UserHappyBoxData = box,
                RecieveReward = box.DailyRewardDataList[2],
                HappyBoxCharacterGroupData = group,
            },
            new() { OnLoadComplate = _ => Boards.Play(board, board.Show) }
        );
    }

    static HappyBoxCharacterData Person(string skeleton, int number, string line) =>
        new()
        {
            NpcData = new NpcData { AssetId = $"chara_{skeleton}_{number:000}_L00_M00", SkeletonType = skeleton },
            WeaponCategory = WeaponCategory.NONE,
            MessageMotionId = "glad",
            Message = line,
        };
}

static class Boards
{
    public static List<IReward> Gift(int day) => [Presents.Some[day % Presents.Some.Count]];

    /// <summary>With a player who taps every three seconds.</summary>
    public static void Play(Component board, Action show)
    {
        show();
        board.Run(Tap());

        async Routine Tap()
        {
            while (true)
            {
                await Wait.Seconds(3);
                Pointer.Tap(board.Object);
            }
        }
    }
}
