namespace Velto.Workshop;

static class Presents
{
    static readonly Reward[] Rewards =
    [
        new()
        {
            RewardType = RewardType.WEAPON,
            Weapon = Examples.Weapon,
            Name = "Tidecaller",
            Quantity = 1,
            Description = "A blade that remembers the sea.",
        },
        new()
        {
            RewardType = RewardType.STONE,
            Name = "Stones",
            Quantity = 50,
            Description = "For a week without a single fall into the harbour.",
        },
        new()
        {
            RewardType = RewardType.ITEM,
            Item = Examples.Tonic,
            Name = "Sunlit Tonic",
            Quantity = 12,
            Description = "From Hepsa. She says you look pale, and that it is meant kindly. Take two before breakfast.",
        },
        new()
        {
            RewardType = RewardType.POINT,
            PointType = PointType.GOLD,
            Name = "solka",
            Quantity = 25_000,
            Description = "Your share of the tolls.",
        },
        new()
        {
            RewardType = RewardType.POINT,
            PointType = PointType.STAMINA,
            Name = "Stamina",
            Quantity = 30,
            Description = "A good night's sleep.",
        },
    ];

    public static List<IReward> Some => [.. Rewards];

    public static List<IUserPresentData> Of(int count, long term = 0) =>
        [
            .. Enumerable
                .Range(0, count)
                .Select(i => Rewards[i % Rewards.Length])
                .Select(
                    (reward, i) =>
                        new UserPresentData
                        {
                            PresentId = $"{i}",
                            Name = reward.Name,
                            Description = reward.Description,
                            Reward = reward,
                            Openable = i % 5 != 2,
                            Term = term == 0 ? 0 : DateUtils.Now() + term * (i + 1),
                            OpenTime = DateUtils.Now() - 3_000_000 * i,
                        }
                ),
        ];

    public static PresentListViewModel List(PresentTab tab, List<IUserPresentData> presents)
    {
        var list = Engine.Current.Kernel.Create<PresentListViewModel>()!;
        list.TabType = tab;
        list.Show(new UserPresentTabData { TabType = tab, Presents = presents });
        return list;
    }
}

static class PresentListContentSamples
{
    [Sample]
    static void Full(PresentListContentViewModel content) => Fill(content, Presents.Of(8), PresentTab.NONE);

    [Sample]
    static void WithDates(PresentListContentViewModel content) => Fill(content, Presents.Of(8), PresentTab.TERM);

    [Sample]
    static void Empty(PresentListContentViewModel content) => Fill(content, [], PresentTab.NONE);

    static void Fill(PresentListContentViewModel content, List<IUserPresentData> presents, PresentTab shown)
    {
        content.NoneTermPresent = Presents.List(PresentTab.NONE, presents);
        content.TermPresents = Presents.List(PresentTab.TERM, Presents.Of(6, 20_000_000));
        content.CurrentListType = shown;
    }
}

static class PresentHistoryPopupSamples
{
    [Sample]
    static void Full(PresentHistoryPopupViewModel popup)
    {
        popup.PopupData = new GenericPopupData { Title = I18nHelper.Get("RECEIVE_HISTORY"), ButtonType = PopupFooterButtonType.CLOSE };
        popup.Show(new UserPresentTabData { Presents = Presents.Of(9) });
    }
}

static class PresentReceiveResultPopupSamples
{
    [Sample]
    static void Some(PresentReceiveResultPopupViewModel popup) =>
        Fill(
            popup,
            new()
            {
                Gold = new UserOpenedPresentCategoryData { Quantity = 25_000 },
                Stone = new UserOpenedPresentCategoryData { Quantity = 50 },
                Weapon = new UserOpenedPresentCategoryData { Quantity = 3, IsUpperLimit = true },
            }
        );

    [Sample]
    static void Expired(PresentReceiveResultPopupViewModel popup) => Fill(popup, new());

    static void Fill(PresentReceiveResultPopupViewModel popup, UserOpenedPresentData result)
    {
        popup.PopupData = new GenericPopupData { Title = I18nHelper.Get("RECEIVE_RESULT") };
        popup.ReceiveResult = result;
    }
}

static class PresentRefinePopupSamples
{
    [Sample]
    static void All(PresentRefinePopupViewModel popup) => Fill(popup, PresentCategory.ALL);

    [Sample]
    static void Weapons(PresentRefinePopupViewModel popup) => Fill(popup, PresentCategory.WEAPON);

    static void Fill(PresentRefinePopupViewModel popup, PresentCategory category)
    {
        popup.PopupData = new GenericPopupData { Title = I18nHelper.Get("REFINE") };
        popup.Filter = new PresentWork().DefaultFilter;
        popup.Filter.Category = category;
    }
}

static class RewardListPopupSamples
{
    [Sample]
    static void Some(RewardListPopupViewModel popup)
    {
        popup.PopupData = new GenericPopupData
        {
            Title = I18nHelper.Get("GACHA_BONUS_POPUP_TITLE"),
            ButtonType = PopupFooterButtonType.CLOSE,
        };
        popup.Rewards = Presents.Some;
    }
}

static class RewardChangeCharacterPopupSamples
{
    [Sample]
    static void Two(RewardChangeCharacterPopupViewModel popup)
    {
        popup.PopupData = new GenericPopupData { Title = I18nHelper.Get("GET_CHARACTER_TITLE") };
        popup.Before = Examples.Character;
        popup.After = Examples.Character;
    }
}
