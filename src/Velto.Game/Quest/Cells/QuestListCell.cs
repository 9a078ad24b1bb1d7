namespace Velto;

/// <summary>The row of a battle: what it is about and costs, or what it drops.</summary>
public class QuestListCell : QuestListItemBase
{
    const int _MAX_DROP_REWARD_DISPLAY_NUM = 5;
    static readonly Color _questEmphasisFrameColor = Color.Parse("#D9A8FFD0");
    static readonly Color[] _questEmphasisGradientColors = [Color.Parse("#5A3A86"), Color.Parse("#2A1F58")];

    [Scene]
    VeltoRawImage _questThumb;

    [Scene]
    QuestCategoryLabel _questCategoryLabel;

    [Scene]
    Label _questNumberLabel,
        _questTitle,
        _questSubTitle,
        _questStamina,
        _questKeyFreeRemainTimeText,
        _questKeyRequireAmountText;

    [Scene(Optional = true)]
    Label? _questStaminaRate;

    [Scene(Optional = true)]
    Image? _questStaminaZero;

    [Scene]
    Image _questStaminaHalf,
        _questSkillFlashUp,
        _questConditionExistImage,
        _questThumbClearImage,
        _questThumbNewImage,
        _questFrame;

    [Scene]
    QuestOnceRewardThumb _questOnceRewardThumb;

    [Scene]
    QuestDifficultyLabel _questThumbDifficultyLabel;

    [Scene]
    VeltoButtonBase _questItemButton;

    [Scene(_MAX_DROP_REWARD_DISPLAY_NUM)]
    RewardThumbContainer[] _rewardContainers;

    [Scene]
    Gradient _questBgGradient;

    [Scene]
    SceneObject _questKeyFreeTime,
        _questKeyFreeRemainTime,
        _questKeyRequireAmount,
        _mainInfoContents,
        _subInfoContents;

    IQuestData? _questData;
    Color _defaultFrameColor;
    Color[] _defaultGradientColors = [];

    // Their thumbnails are built anew each time, so only once somebody looks at them.
    IReward[]? _dropRewards;
    bool _areDropsStale;

    public IQuestData? QuestData => _questData;
    public VeltoButtonBase QuestButton => _questItemButton;

    protected override void OnWake()
    {
        _defaultFrameColor = _questFrame.Color;
        _defaultGradientColors = _questBgGradient.Colors;
    }

    public override void Setup(IQuestListCellData? cellData, Action<IQuestListCellData>? onTap, Action<IQuestListCellData>? onLongTap)
    {
        if (cellData is not QuestListItemData { QuestData: { } quest } data)
            return;
        _questData = quest;
        _questTitle.Text = quest.Title;
        _questSubTitle.Text = quest.SubTitle;
        _questNumberLabel.Text = quest.QuestMetaNumber ?? "";
        UpdateStamina(data);
        UpdateSkillFlash(data);
        _questCategoryLabel.Setup(quest.Category);
        _questThumb.UpdateImage(ABInfoResolver.GetQuestThumbInfo(quest.AssetId), null);
        UpdateNewIcon(!quest.IsChallenged);
        UpdateOnceReward(quest.IsChallenged && quest.IsClear, quest);
        _questThumbDifficultyLabel.Setup(quest.Difficulty);
        SetupBg(data.IsEmphasisBg);
        SetupDropRewards(quest.DropRewards);
        SetupKeyQuest(quest.QuestKeyItem, data.KeyFreeData);
        _questConditionExistImage.Object.Active = data.HasUnsatisfiedCondition;
        SetupButton(data, onTap, onLongTap);
    }

    public void UpdateStamina(QuestListItemData? data)
    {
        if (data?.QuestData is null)
            return;
        QuestMarks.ShowStamina(_questStamina, _questItemButton, data.Stamina, data.IsStaminaCampaign);
        _questStaminaHalf.Object.Active = data.IsStaminaCampaign;
    }

    public void UpdateSkillFlash(QuestListItemData? data)
    {
        if (data is not null)
            _questSkillFlashUp.Object.Active = data.IsSkillFlashCampaign;
    }

    public void UpdateNewIcon(bool isNewIcon) => QuestMarks.ShowNew(_questThumbNewImage, isNewIcon);

    public void UpdateOnceReward(bool isClearIcon, IQuestData? questData) =>
        QuestMarks.ShowOnceReward(_questThumbClearImage, _questOnceRewardThumb, isClearIcon, questData);

    public void SetupBg(bool isEmphasisBg)
    {
        _questFrame.Color = isEmphasisBg ? _questEmphasisFrameColor : _defaultFrameColor;
        _questItemButton.SetDefaultColor(_questFrame, _questFrame.Color);
        _questBgGradient.UpdateGradient(
            Gradient.DIRECTION.HORIZONTAL,
            isEmphasisBg ? _questEmphasisGradientColors : _defaultGradientColors
        );
    }

    public void SetupDropRewards(IReward[]? dropRewards)
    {
        _areDropsStale |= dropRewards != _dropRewards;
        _dropRewards = dropRewards;
        ShowDrops();
    }

    void ShowDrops()
    {
        if (!_areDropsStale || !_subInfoContents.Active)
            return;
        _areDropsStale = false;
        QuestMarks.ShowDrops(_rewardContainers, _MAX_DROP_REWARD_DISPLAY_NUM, _dropRewards);
    }

    public void SetupKeyQuest(IQuestKeyItemData? keyItemData, QuestKeyFreeData? keyFreeData)
    {
        var isFree = keyItemData is not null && keyFreeData is { IsKeyFreeTime: true };
        _questKeyFreeTime.Active = _questKeyFreeRemainTime.Active = isFree;
        _questKeyRequireAmount.Active = keyItemData is not null && !isFree;
        if (isFree)
            _questKeyFreeRemainTimeText.Text = keyFreeData!.KeyFreeRemainTime ?? "";
        else if (keyItemData is not null)
            _questKeyRequireAmountText.Write(keyItemData.Quantity);
    }

    public void SetupButton(QuestListItemData data, Action<IQuestListCellData>? onTap, Action<IQuestListCellData>? onLongTap)
    {
        Report(data, onTap, onLongTap);
        _questItemButton.OnClickHandler = Tapped;
        _questItemButton.OnLongClickHandler = data.HasUnsatisfiedCondition ? LongTapped : null;
        _questItemButton.ScaleRatio = PRESS_RATIO;
    }

    public override void ChangeInfoType(QuestListInfoType type)
    {
        _mainInfoContents.Active = type == QuestListInfoType.TitleAndLimitation;
        _subInfoContents.Active = type == QuestListInfoType.Reward;
        ShowDrops();
    }
}
