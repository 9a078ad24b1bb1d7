namespace Velto.OutGame.LabyrinthMap;

/// <summary>The floors of a labyrinth, the entrance at the bottom. Side rooms lie in a second column, to which it slides.</summary>
/// <remarks>What has opened since the last visit is shown first, one floor after the other; then the player moves about by himself.</remarks>
public class LabyrinthMapQuestList : Component, ICellSource
{
    readonly record struct TweenSet(float Duration, Ease Ease);

    static readonly TweenSet Jump = new(0, Ease.OutQuad),
        Intro = new(1, Ease.InOutQuad),
        ByHand = new(0.25f, Ease.OutQuad);

    [Scene]
    LabyrinthMapQuestBackground _bg;

    [Scene]
    SceneObject _contentViewContainer;

    [Scene]
    VeltoVerticalList _verticalList;

    [Scene]
    LabyrinthMapQuestCellCharacter _character;

    [Scene]
    VeltoButtonBase _skipButton,
        _upButton,
        _downButton,
        _leftButton,
        _rightButton;

    LabyrinthMapDisplayData _data = null!;
    LabyrinthMapDelegate _delegate = null!;
    Action? _showComplete;
    Routine? _showRoutine;
    Tween? _gridXTween,
        _gridYTween;
    TweenSet _tweenSet = Jump;
    bool _isIntroScroll = true;
    int _gridX;
    int _gridY = -1;

    List<IUserLabyrinthMapQuestData> Floors => _data.UserLabyrinthMapData.MainLabyrinthMapQuestDataList;
    IEnumerable<IUserLabyrinthMapQuestData> SideRooms =>
        _data.UserLabyrinthMapData.LabyrinthMapQuestDataList.Where(static room => room.LabyrinthMapQuestType == LabyrinthMapQuestType.SUB);
    IUserLabyrinthMapQuestData Latest => _data.UserLabyrinthMapData.LatestLabyrinthMapQuestData;

    public async Routine Load(LabyrinthMapDisplayData data, LabyrinthMapDelegate del)
    {
        (_data, _delegate) = (data, del);
        ShowButtons(false);
        _skipButton.Object.Active = data.HasNewOpen;
        var isAwaited = false;
        if (EffectLoader.Instance.Live is { } effects)
        {
            isAwaited = true;
            effects.Load(
                new()
                {
                    effectAssetNames = LabyrinthMapDefine.LABYRINTH_MAP_EFFECTS,
                    onComplete = () => isAwaited = false,
                    onError = () => isAwaited = false,
                }
            );
        }
        await _character.Load(data.CharacterData);
        await Wait.Until(() => !isAwaited);
        _verticalList.Padding = new(0, LabyrinthMapDefine.LIST_TOP_MARGIN, 0, LabyrinthMapDefine.LIST_BOTTOM_MARGIN);
        _verticalList.Setup(this);
        _verticalList.SetEvent(OnFlick);
        _verticalList.ReloadData();
        // What is new comes in from above.
        GoTo(0, Latest.Floor - (data.HasNewOpen ? 1 : 0));
        await Wait.Frame;
    }

    // ---- where it is

    protected override void OnFrame()
    {
        if (_data is null || Floors.Count == 0)
            return;
        var floor = Math.Clamp(Floors.Count - 1 - (int)MathF.Round(_verticalList.scrollY / LabyrinthMapDefine.GRID_Y), 0, Floors.Count - 1);
        if (floor == _gridY)
            return;
        _gridY = floor;
        _bg.UpdateData(Floors[floor].QuestData.FieldId);
    }

    void GoTo(int column, int floor)
    {
        GoToColumn(column);
        _gridYTween?.Stop();
        var target = LabyrinthMapDefine.GRID_Y * Math.Clamp(Floors.Count - 1 - floor, 0, Floors.Count - 1);
        if (_tweenSet.Duration > 0)
            _gridYTween = Tween.Property(
                _verticalList,
                static list => list.scrollY,
                static (list, y) => list.scrollY = y,
                target,
                _tweenSet.Duration,
                _tweenSet.Ease,
                float.Lerp
            );
        else
            _verticalList.scrollY = target;
    }

    void GoToColumn(int column)
    {
        _gridX = Math.Clamp(column, 0, 1);
        _gridXTween?.Stop();
        var target = -_gridX * LabyrinthMapDefine.GRID_X;
        if (_tweenSet.Duration > 0)
            _gridXTween = _contentViewContainer.MoveXTo(target, _tweenSet.Duration, _tweenSet.Ease).OnStep(FollowColumn);
        else
        {
            _contentViewContainer.Offset = _contentViewContainer.Offset with { X = target };
            FollowColumn();
        }
        if (!_isIntroScroll)
            ShowSideButtons();
    }

    void FollowColumn() => _bg.Object.Offset = new(_contentViewContainer.Offset.X / 5, 0);

    void GoTo(IUserLabyrinthMapQuestData floor) => GoTo((int)floor.Position.X, (int)floor.Position.Y);

    // ---- the player's hand

    void OnFlick(VeltoFlick.FlickDirection direction)
    {
        if (_isIntroScroll)
            return;
        if (direction == VeltoFlick.FlickDirection.Right)
            ToRight();
        else if (direction == VeltoFlick.FlickDirection.Left)
            GoToColumn(0);
    }

    // To the nearest side room: there may be none beside this floor.
    void ToRight()
    {
        if (SideRooms.MinBy(room => Math.Abs((int)room.Position.Y - _gridY)) is { } room)
            GoTo(room);
    }

    void ToUp() => GoTo(_gridY < Latest.Floor ? Latest : Floors[^1]);

    void ToDown() => GoTo(_gridY > Latest.Floor ? Latest : Floors[0]);

    void ShowButtons(bool areShown)
    {
        (_upButton.Object.Active, _downButton.Object.Active) = (areShown, areShown);
        (_leftButton.Object.Active, _rightButton.Object.Active) = (false, false);
        if (areShown)
            ShowSideButtons();
    }

    void ShowSideButtons() => (_leftButton.Object.Active, _rightButton.Object.Active) = (_gridX > 0, _gridX == 0 && SideRooms.Any());

    // ---- what has opened

    /// <param name="callback">Called once, when everything new has been shown or skipped.</param>
    public void Show(Action callback)
    {
        _showComplete = callback;
        _skipButton.OnClickHandler = Skip;
        _showRoutine = Run(ShowNew());
    }

    List<LabyrinthMapQuestCellView> Begin()
    {
        var cells = new List<LabyrinthMapQuestCellView>();
        for (var row = _verticalList.Visible.First; row < _verticalList.Visible.End; row++)
            if (_verticalList.CellAt(row) is LabyrinthMapQuestCellView cell)
                cells.AddRange(cell.WithSide());
        cells.ForEach(static cell => cell.OnIntroScrollStart());
        return
        [
            .. cells
                .Where(static cell => cell.QuestData.IsNewOpen)
                .OrderBy(static cell => cell.QuestData.LabyrinthMapQuestType == LabyrinthMapQuestType.MAIN ? 0 : 1),
        ];
    }

    async Routine ShowNew()
    {
        foreach (var cell in Begin())
        {
            _tweenSet = Intro;
            GoTo(cell.QuestData);
            await cell.NewOpen();
        }
        End();
    }

    void Skip()
    {
        _showRoutine?.Stop();
        _tweenSet = ByHand;
        foreach (var cell in Begin())
        {
            cell.Run(cell.NewOpen());
            GoTo(cell.QuestData);
        }
        End();
    }

    void End()
    {
        (_isIntroScroll, _tweenSet) = (false, ByHand);
        _delegate.OnReadNewOpen.SafeInvoke();
        var complete = _showComplete;
        _showComplete = null;
        complete.SafeInvoke();
        _skipButton.Object.Active = false;
        _upButton.OnClickHandler = ToUp;
        _downButton.OnClickHandler = ToDown;
        _leftButton.OnClickHandler = () => GoToColumn(0);
        _rightButton.OnClickHandler = ToRight;
        ShowButtons(true);
    }

    // ---- rows

    public int CellCount(TableView table) => Floors.Count;

    public Vector2 CellSize(TableView table, int index) => new(table.Object.Size.X, LabyrinthMapDefine.GRID_Y);

    public TableCell CellAt(TableView table, int index)
    {
        var cell = table.Reuse<LabyrinthMapQuestCellView>();
        cell.Setup(_character);
        cell.UpdateData(_data, Floors[Floors.Count - 1 - index], _isIntroScroll, _delegate);
        return cell;
    }
}
