namespace Velto;

/// <summary>The chosen character and what its next step costs, above all who could take one. Plays the show after a success.</summary>
public class CharacterLimitBreakView : CharacterLimitBreakViewBase, ICultivationFooterDelegate
{
    [Scene]
    CharacterInformationView _charaInformation;

    [Scene]
    CultivationFooterView _footer;

    [Scene]
    CultivationConsumptionHolder _consumptionHolder;

    [Scene]
    CharacterLimitBreakGridListView _gridList;

    [Scene]
    Template<LogoAnimation> _logoAnimationTemplate;

    [Scene]
    Template<LimitBreakAnim> _limitBreakAnimTemplate;

    [Scene]
    Sprite _limitBreakLogo;

    [Scene]
    SceneObject _requiredGoldPanelAnchor,
        _logoAnchor,
        _animAnchor,
        _mainCanvas;

    LabeledNumber? _requiredGoldPanel;
    LimitBreakAnim _limitBreakAnim = null!;
    bool _isAnimation;

    CharacterLimitBreakViewModel Model => CharacterLimitBreak!;

    LabeledNumber RequiredGoldPanel =>
        _requiredGoldPanel.Live
        ?? (
            _requiredGoldPanel = CommonUIFactory.Instance.CreateSmallLabeledNumber(
                _requiredGoldPanelAnchor,
                I18nHelper.Get("REQUIRED"),
                LabelType.GOLD
            )
        );

    protected override Routine OnLoadContentView()
    {
        Run(StartTutorial());
        _footer.Setup(this, Model.Sortkey);
        return base.OnLoadContentView();
    }

    static async Routine StartTutorial()
    {
        if (TutorialView.Instance is not { } guide || !guide.IsFirstTime(TutorialProgress.CHARACTER_LIMITBREAK))
            return;
        await guide.Say("TUTORIAL_CHARA_LIMITBREAK_0", "TUTORIAL_CHARA_LIMITBREAK_1");
        guide.ExecuteFinishProgress(TutorialProgress.CHARACTER_LIMITBREAK);
    }

    // ---- the list

    protected override void CharaLimitBreakCandidatesChanged(List<CharacterLimitBreakCharacterData>? value)
    {
        if (value is null)
            return;
        _gridList.SetUp(value, Model.Sortkey, CharaCellSelected, ShowCharaDetail, CellUpdatedCallback);
        _footer.ChangeSortButtonLabel(Model.Sortkey);
    }

    void CellUpdatedCallback(CharacterLimitBreakCharaCell cell) =>
        cell.IsSelected = Model.TargetCharaData?.CharaData.CharacterId == cell.Data.CharaData.CharacterId;

    void CharaCellSelected(CharacterLimitBreakCharaCell cell)
    {
        if (!_charaInformation.CanTapCharaCell)
            return;
        _gridList.DeselectedCells();
        cell.IsSelected = true;
        ExecuteCharaLimitBreakBaseCellSelect(cell.Data);
    }

    void ShowCharaDetail(CharacterLimitBreakCharaCell cell) => ExecuteCharaLimitBreakShowCharaDetail(cell.Data);

    // ---- the chosen one and its price

    protected override void TargetCharaDataChanged(CharacterLimitBreakCharacterData? value)
    {
        if (value is null)
            _charaInformation.SetEmpty();
        else
            _charaInformation.UpdateDataForComparison(Model.ExpectedCharaData, value);
        _charaInformation.UpdateDescription(I18nHelper.Get(DescriptionKey(value)));
        if (value is { CanLimitBreak: true })
            _footer.EnableOKButton();
        else
            _footer.DisableOKButton();
    }

    static string DescriptionKey(CharacterLimitBreakCharacterData? target) =>
        target is null ? "CHARACTER_LIMIT_BREAK_CHOOSE"
        : target.CanLimitBreak ? "CHARACTER_LIMIT_BREAK_READY"
        : "CHARACTER_LIMIT_BREAK_SHORT";

    protected override void ConsumptionitemsChanged(List<CharacterLimitBreakItemData>? value)
    {
        if (value is null)
            return;
        _consumptionHolder.SetConsumptionItemsEmpty();
        _consumptionHolder.SetConsumptionItems(value, ShowItemDetail);
    }

    void ShowItemDetail(IUserItemData item) => ExecuteCharaLimitBreakShowItemDetail(item);

    protected override void RequiredGoldChanged(int value)
    {
        RequiredGoldPanel.SetNumber(value);
        CompareGold();
    }

    protected override void CurrentGoldChanged(int value) => CompareGold();

    void CompareGold() =>
        RequiredGoldPanel.SetNumTextColor(Model.RequiredGold > Model.CurrentGold ? VeltoConfig.CAUTION_RED_TEXT_COLOR : Color.White);

    // ---- the buttons

    public void OnOKButtonClick() => ShowConfirmPopup();

    public void OnFilterButtonClick() => ShowBaseCharacterSortPopup();

    public void OnBackButtonClick() => BackToCultivationMenu();

    void ShowConfirmPopup() => ExecuteCharaLimitBreakShowConfirmPopup();

    void ShowBaseCharacterSortPopup() => ExecuteCharaLimitBreakShowSortPopup();

    void BackToCultivationMenu() => ExecuteCharaLimitBreakBackToMenu();

    protected override void IsBackButtonPressedChanged(bool value)
    {
        if (!value)
            return;
        Model.IsBackButtonPressed = false;
        if (!_isAnimation)
            BackToCultivationMenu();
    }

    // ---- the shows

    protected override void IsAPIExecutedChanged(bool value)
    {
        if (!value)
            return;
        StartAnimation();
        Model.IsAPIExecuted = false;
    }

    void StartAnimation()
    {
        _isAnimation = true;
        if (Model.BeforeApiCharacterData?.LimitBreak == LimitBreakAnim.LAST_PLAIN_LOOKS)
            StartLimitBreakAnim(Model.BeforeApiCharacterData);
        else
        {
            ExecuteCharaLimitBreakAnimationStart();
            Run(ShowLogo());
        }
    }

    async Routine ShowLogo()
    {
        await LogoAnimation.Show(_logoAnimationTemplate, _logoAnchor, _limitBreakLogo, SEAudioDefine.ENHANCE_SUCCESS);
        ExecuteCharaLimitBreakAnimationEnd();
        _isAnimation = false;
    }

    void StartLimitBreakAnim(IUserCharacterData character) =>
        ExecuteShowLoading(() =>
        {
            _limitBreakAnim = _limitBreakAnimTemplate.Create(_animAnchor);
            _limitBreakAnim.LoadAsset(character, OnLoadLimitBreakAnimAsset);
        });

    void OnLoadLimitBreakAnimAsset() =>
        ExecuteHideLoading(() =>
            _limitBreakAnim.StartAnimation(
                EndLimitBreakAnim,
                () => _mainCanvas.Active = false,
                Model.BeforeApiCharacterData,
                Model.AfterApiCharacterData
            )
        );

    void EndLimitBreakAnim()
    {
        _mainCanvas.Active = true;
        _limitBreakAnim.Object.Destroy();
        _isAnimation = false;
    }
}
