namespace Velto.OutGame.LabyrinthMap;

/// <summary>A floor of a labyrinth, with the side room that branches off from it.</summary>
public class LabyrinthMapQuestCellView : TableCell
{
    const float TITLE_WIDTH = 380,
        TITLE_WIDTH_BESIDE_CHARACTER = 296;

    [Scene]
    LabyrinthMapQuestLine _mainLine,
        _subLine;

    [Scene]
    LabyrinthMapCellBossEffectContainer _bossEffect;

    [Scene]
    LabyrinthMapCellButton _button;

    [Scene]
    VeltoRawImage _thumbnail;

    [Scene]
    Label _text,
        _displayConditionText;

    [Scene]
    QuestDifficultyLabel _difficulty;

    [Scene]
    LabyrinthMapQuestCellInfo _info;

    [Scene]
    LabyrinthMapQuestCellFriends _friends;

    [Scene]
    SceneObject _displayCondition,
        _characterAnchor;

    LabyrinthMapQuestCellCharacter _character = null!;
    LabyrinthMapQuestCellView? _subQuestCellView;
    LabyrinthMapDelegate _delegate = null!;
    LabyrinthMapDisplayData _data = null!;
    Routine? _openRoutine;

    public IUserLabyrinthMapQuestData QuestData { get; private set; } = null!;

    bool IsSide => QuestData.LabyrinthMapQuestType == LabyrinthMapQuestType.SUB;
    bool IsLatest => QuestData == _data.UserLabyrinthMapData.LatestLabyrinthMapQuestData;
    LabyrinthMapQuestLine Line => IsSide ? _subLine : _mainLine;

    /// <param name="parentNode">The floor from which a side room branches off; none for a floor, which gets a cell for its own.</param>
    public void Setup(LabyrinthMapQuestCellView? parentNode, LabyrinthMapQuestCellCharacter character)
    {
        _character = character;
        if (parentNode is not null || _subQuestCellView != null)
            return;
        _subQuestCellView = Object.AddChild<LabyrinthMapQuestCellView>();
        _subQuestCellView.Setup(this, character);
        _subQuestCellView.Object.Offset = new(LabyrinthMapDefine.GRID_X, LabyrinthMapDefine.SUB_QUEST_OFFSET_Y);
        _subQuestCellView.Object.Index = 0; // its line begins behind this floor
    }

    /// <summary>The floor and its side room, if it has one.</summary>
    public IEnumerable<LabyrinthMapQuestCellView> WithSide() =>
        _subQuestCellView.Live is { Object.Active: true } side ? [this, side] : [this];

    public void UpdateData(LabyrinthMapDisplayData data, IUserLabyrinthMapQuestData questData, bool isIntroScroll, LabyrinthMapDelegate del)
    {
        // It may have been opening another floor's door.
        _openRoutine?.Stop();
        _openRoutine = null;
        _delegate = del;
        _data = data;
        QuestData = questData;
        var quest = questData.QuestData;
        var isLocked = questData.IsDisplayCondition;
        _text.Object.Active = !isLocked;
        _text.Text = quest.Title;
        _text.Object.Size = _text.Object.Size with { X = IsLatest ? TITLE_WIDTH_BESIDE_CHARACTER : TITLE_WIDTH };
        _difficulty.Object.Active = !isLocked && quest.Difficulty != QuestDifficulty.NONE;
        _difficulty.Setup(quest.Difficulty);
        _thumbnail.SetShowImmediate();
        _thumbnail.UpdateImage(ABInfoResolver.GetQuestThumbInfo(quest.AssetId), null);
        _info.Object.Active = !isLocked;
        _info.UpdateData(questData);
        _friends.UpdateData(questData, del);
        if (!questData.IsNewOpen)
            ShowCharacter(withAppearAction: false);
        _displayCondition.Active = isLocked;
        _displayConditionText.Text = quest.ConditionSet?.Conditions.GetSafeValue(0)?.Description ?? "";
        if (!isIntroScroll)
            _bossEffect.SetEffectEnable();
        _bossEffect.UpdateData(data, questData);
        _mainLine.Object.Active = false;
        _subLine.Object.Active = false;
        Line.Object.Active = questData.ParentLabyrinthMapQuestData is not null;
        Line.UpdateData(data, questData);
        ShowSide(isIntroScroll);
        if (questData is { IsOpen: true, IsNewOpen: false })
            SetEnable();
        else
            SetDisable();
    }

    void ShowSide(bool isIntroScroll)
    {
        var room = IsSide
            ? null
            : QuestData.NextLabyrinthMapQuestDataList?.Find(static next => next.LabyrinthMapQuestType == LabyrinthMapQuestType.SUB);
        _subQuestCellView?.Object.Active = room is not null;
        if (room is not null)
            _subQuestCellView?.UpdateData(_data, room, isIntroScroll, _delegate);
    }

    public void SetEnable()
    {
        _button.OnClickHandler = () => _delegate.OnShowQuestPopup?.Invoke(QuestData);
        _button.EnableTap();
    }

    public void SetDisable()
    {
        _button.OnClickHandler = null;
        _button.DisableTap();
    }

    // There is one for all floors: it stands on the latest.
    public void ShowCharacter(bool withAppearAction)
    {
        if (IsLatest)
        {
            _character.Object.Parent = _characterAnchor;
            _character.Show();
            if (withAppearAction)
                _character.Appear();
        }
        else if (_character.Object.Parent == _characterAnchor)
            _character.Hide();
    }

    public void OnIntroScrollStart() => _bossEffect.SetEffectEnable();

    /// <summary>It looks the same afterwards.</summary>
    [Spare]
    public void OnIntroScrollEnd() { }

    /// <summary>Opens while the map goes on. A cell that is used for another floor meanwhile leaves it.</summary>
    public void BeginNewOpen() => _openRoutine = Run(NewOpen());

    /// <summary>The way lights up, the player's character arrives, and the door opens.</summary>
    public async Routine NewOpen()
    {
        if (!QuestData.IsNewOpen)
            return;
        await Line.ShowOpen();
        ShowCharacter(withAppearAction: true);
        await _button.ToEnableAnimation();
        SetEnable();
    }
}
