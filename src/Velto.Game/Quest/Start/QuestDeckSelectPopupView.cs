namespace Velto;

/// <summary>The quest, the party that would go, what it costs, and who may join.</summary>
public class QuestDeckSelectPopupView : QuestDeckSelectPopupViewBase, IDeckInfoPanelAction
{
    /// <summary>Everything is built.</summary>
    public Action? OnStartTutorial;

    [Scene]
    DeckInfoPanelContoller _deckInfo;

    [Scene]
    SortToggleGroup _toggleGroup;

    [Scene]
    QuestDeckSelectQuestInfo _questInfo;

    [Scene]
    SceneObject _matchingButtonContainer,
        _questRecommendAttributeContainer,
        _questStaminaDiffContainer,
        _tutorialMatchingLabel,
        _soloModeOnlyUI,
        _huntModeUI,
        _xBoostModeUI,
        _labyrinthModeUI;

    [Scene]
    Image _xBoostModeTitle;

    [Scene]
    Label _buttonDescTxt;

    readonly Dictionary<SortToggleButton, AutoMatchingType> _matchingDictionary = [];
    MainButton? _questStartButton;

    public MainButton? QuestStartButton => _questStartButton;
    QuestDeckSelectPopupViewModel Choice => QuestDeckSelectPopup!;

    protected override void Bind()
    {
        base.Bind();
        Choice.ChangeCurrentDeck.Subscribe(ChangeCurrentDeckExecuted).EndWith(this);
    }

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        ContentBlockView.Instance?.ExecuteBlock();
        Setup(Choice.QuestData!, Choice.StartRequest!);
        SetupFooterButton();
        OnStartTutorial?.Invoke();
        ContentBlockView.Instance?.ExecuteUnBlock();
        return base.CreatePopup(data);
    }

    void Setup(IQuestData quest, QuestStartRequestEvent request)
    {
        _deckInfo.Setup(this, quest.AdvantageousAttribute, Choice.IsXBoostTime);
        _deckInfo.UpdateCurrentPanelData(Choice.CurrentDeck);
        UpdateDeckInfo();
        SetupMatchingButton(quest, request);
        _questInfo.Setup(quest);
        var attribute = CommonUIFactory.Instance.CreateLabeledAttribute(
            _questRecommendAttributeContainer,
            I18nHelper.Get("RECOMMEND"),
            LabelType.NONE
        );
        attribute.Object.Size = _questRecommendAttributeContainer.Size;
        attribute.SetAttribute(quest.AdvantageousAttribute);
        SetupDiffNumber();
        SetupContinueLine(quest);
        _xBoostModeTitle.Object.Active = Choice.IsXBoostTime;
    }

    void SetupDiffNumber() =>
        CommonUIFactory
            .Instance.CreateSmallDiffNumber(_questStaminaDiffContainer, I18nHelper.Get("STAMINA"), LabelType.NONE)
            .SetNumber(Choice.Stamina, Choice.Stamina - Choice.ConsumeStamina);

    void SetupContinueLine(IQuestData quest)
    {
        _buttonDescTxt.Object.Active = quest.ContinueLimitCount > 0 || quest.IsContinueForbidden;
        _buttonDescTxt.Text =
            quest.ContinueLimitCount > 0
                ? I18nHelper.Get("QUEST_CONTINUE_LIMIT", quest.ContinueLimitCount)
                : I18nHelper.Get("QUEST_CONTINUE_FORBIDDEN");
    }

    void UpdateDeckInfo()
    {
        _deckInfo.UpdateDot(Choice.CurrentDeckIndex + 1);
        _deckInfo.UpdateTotalPower(Choice.CurrentDeck?.TotalPower ?? 0);
    }

    void SetupFooterButton()
    {
        _questStartButton = AddFooterChoice("CANCEL", "OK", () => Close(canceled: false));
        _questStartButton?.SetSeType(VeltoButtonBase.SeType.DECISION);
    }

    // ---- who may join

    void SetupMatchingButton(IQuestData quest, QuestStartRequestEvent request)
    {
        var noChoice = request.isTutorialQuest
            ? _tutorialMatchingLabel
            : quest.Matching() switch
            {
                QuestMatching.ALONE => _soloModeOnlyUI,
                QuestMatching.HUNT => _huntModeUI,
                QuestMatching.XBOOST => _xBoostModeUI,
                QuestMatching.LABYRINTH => _labyrinthModeUI,
                _ => null,
            };
        if (noChoice is not null)
        {
            noChoice.Active = true;
            return;
        }
        foreach (var type in Enum.GetValues<AutoMatchingType>())
        {
            var toggle = CreateMatchingButton(type, Choice.AutoMatchingType);
            if (request.isAutoMatchingDisable)
                toggle.DisableTap();
            _matchingDictionary[toggle] = type;
        }
    }

    SortToggleButton CreateMatchingButton(AutoMatchingType type, AutoMatchingType defaultType)
    {
        var toggle = CommonUIFactory.Instance.CreateSortToggleButton(
            _matchingButtonContainer,
            SortToggleButton.ButtonWidth.WIDTH_288,
            I18nHelper.Get($"QUEST_MATCHING_{type}")
        );
        toggle.IsOn = type == defaultType; // before anybody listens
        toggle.SetToggleHandler(isOn =>
        {
            if (isOn)
                ExecuteChangeAutoMatchingType(GetMatchingType());
        });
        _toggleGroup.AddToggleGroup(toggle);
        return toggle;
    }

    AutoMatchingType GetMatchingType() =>
        Choice.StartRequest!.isTutorialQuest ? AutoMatchingType.SOLO
        : _toggleGroup.ActiveToggle() is { } active ? _matchingDictionary[active]
        : AutoMatchingType.OPEN;

    // ---- from party to party

    public void OnSlide(bool toRight) => ExecuteChangeCurrentDeck(toRight);

    public void OnFlick(VeltoFlick.FlickDirection dir)
    {
        if (dir is VeltoFlick.FlickDirection.Left or VeltoFlick.FlickDirection.Right)
            OnSlide(dir == VeltoFlick.FlickDirection.Right);
    }

    void ChangeCurrentDeckExecuted(ChangeCurrentDeckCommand command) => _deckInfo.SlideDeck(command.Argument);

    public void PreSlide(bool toRight)
    {
        _deckInfo.UpdateNextPanelData(Choice.CurrentDeck);
        _questStartButton?.DisableTap();
    }

    public void AfterSlide(bool toRight)
    {
        UpdateDeckInfo();
        _questStartButton?.EnableTap();
    }

    // A party can't be changed here.
    public void OnTapCharaCell(int index) { }

    public void OnLongPressCharaCell(int index) { }

    public void OnTapLeaderCheckBox() { }

    public void OnClose() { }
}
