namespace Velto.Workshop;

static class TermTrophySamples
{
    /// <summary>To be taken, on its way, and done.</summary>
    [Sample]
    static void Three(TermTrophyViewModel missions) =>
        missions.TrophyTermCellData = new()
        {
            EventData = new EventScheduleData
            {
                Title = "Night of the Violet Star",
                QuestGroupId = "group",
                ReceiptTerm = new TermData { End = new(2027, 1, 8, 5, 0, 0) },
            },
            TrophyCellList =
            [
                Mission("Seeing Violet", "Clear 3 event quests.", 3, 3, phases: 4, opened: 1),
                Mission(
                    "Down to Earth",
                    "Clear \"Violet Star Descent\" without losing anybody, and come back before the lamps go out.",
                    1,
                    5
                ),
                Mission("Lamps for Nothing", "Buy a lamp.", 1, 1, opened: 1),
            ],
        };

    static TrophyCellData Mission(string name, string description, int current, int quantity, int phases = 1, int opened = 0)
    {
        var trophy = new UserTrophyData
        {
            Name = name,
            IsComplete = opened == phases,
            Phases =
            [
                .. Enumerable
                    .Range(0, phases)
                    .Select(phase => new UserTrophyPhaseData
                    {
                        Description = description,
                        IsPhaseClear = phase <= opened && current >= quantity,
                        IsOpened = phase < opened,
                        Rewards = [Presents.Some[phase]],
                    }),
            ],
        };
        return new()
        {
            TrophyData = trophy,
            PhaseCurrentValue = current,
            PhaseMaxValue = quantity,
            HasOpenableReward = trophy.CurrentPhaseData!.IsOpenable,
        };
    }
}

static class GetTrophyItemPopupSamples
{
    [Sample]
    static void Item(GetTrophyItemPopupViewModel popup) => Fill(popup, [Presents.Some[1]]);

    [Sample]
    static void WithoutRoom(GetTrophyItemPopupViewModel popup) => Fill(popup, [Presents.Some[0]], isPartlyAmongPresents: true);

    [Sample]
    static void Several(GetTrophyItemPopupViewModel popup) => Fill(popup, Presents.Some[..3]);

    static void Fill(GetTrophyItemPopupViewModel popup, List<IReward> rewards, bool isPartlyAmongPresents = false)
    {
        popup.PopupData = new GenericPopupData { ButtonType = PopupFooterButtonType.OK };
        popup.Show(new() { Rewards = rewards, IsPartlyAmongPresents = isPartlyAmongPresents });
    }
}
