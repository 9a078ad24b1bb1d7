namespace Velto.OutGame.LabyrinthMap;

/// <summary>The floors of a labyrinth, the entrance at the bottom. Side rooms lie in a second column, to which it slides.</summary>
/// <remarks>What has opened since the last visit is shown first, one floor after the other; then the player moves about by himself.</remarks>
public class LabyrinthMapQuestList : Component, ICellSource
{
    /// <summary>How the map goes to its next place.</summary>
    sealed class LabyrinthMapQuestListTweenSet
    {
        public float duration = 0.25f;
        public Ease ease;
    }

    // Floors that can be seen above and below the one in the middle.
    const int ROWS_IN_SIGHT = 1;

    static readonly LabyrinthMapQuestListTweenSet _initializeTweenSet = new() { duration = 0, ease = Ease.OutQuad },
        _introTweenSet = new() { duration = 1, ease = Ease.InOutQuad },
        _userInteractionTweenSet = new() { ease = Ease.OutQuad };

    [Scene]
    VeltoVerticalList _verticalList;

    [Scene]
    SceneObject _contentViewContainer;

    [Scene]
    LabyrinthMapQuestBackground _bg;

    [Scene]
    LabyrinthMapQuestCellCharacter _character;

    [Scene]
    VeltoButtonBase _skipButton,
        _upButton,
        _downButton,
        _leftButton,
        _rightButton;

    LabyrinthMapDelegate _delegate = null!;
    LabyrinthMapDisplayData? _data;
    Action? _showComplete;
    Routine? _showRoutine;
    bool isIntroScroll = true;
    Tween? _gridXTween,
        _gridYTween;
    LabyrinthMapQuestListTweenSet _tweenSet = _userInteractionTweenSet;
    int _gridX,
        _gridY = -1;
    float _scrollX;

    List<IUserLabyrinthMapQuestData> Floors => _data!.UserLabyrinthMapData.MainLabyrinthMapQuestDataList;
    IUserLabyrinthMapQuestData Latest => _data!.UserLabyrinthMapData.LatestLabyrinthMapQuestData;

    public void Setup(LabyrinthMapDisplayData data, LabyrinthMapDelegate del, Action setupCallback)
    {
        _data = data;
        _delegate = del;
        Run(Load(setupCallback));
    }

    public async Routine Load(Action setupCallback)
    {
        ShowButtons(false);
        _skipButton.Object.Active = _data!.HasNewOpen;
        var hasCharacter = false;
        _character.Setup(_data, () => hasCharacter = true);
        await EffectLoader.TryLoad(LabyrinthMapDefine.LABYRINTH_MAP_EFFECTS);
        await Wait.Until(() => hasCharacter);
        _verticalList.Padding = new(0, LabyrinthMapDefine.LIST_TOP_MARGIN, 0, LabyrinthMapDefine.LIST_BOTTOM_MARGIN);
        _verticalList.Setup(this);
        _verticalList.SetEvent(OnFlick);
        _verticalList.ReloadData();
        // What is new comes in from above.
        _tweenSet = _initializeTweenSet;
        GridY = Latest.Floor - (_data.HasNewOpen ? 1 : 0);
        await Wait.Frame;
        setupCallback();
    }

    // ---- where it is

    /// <summary>0 for the floors, 1 for the side rooms.</summary>
    public int GridX
    {
        get => _gridX;
        set
        {
            _gridX = Math.Clamp(value, 0, 1);
            _gridXTween?.Stop();
            _gridXTween = Scroll(static list => list.ScrollX, static (list, x) => list.ScrollX = x, CulcurateScrollX(_gridX));
            if (!isIntroScroll)
                ShowSideButtons();
        }
    }

    /// <summary>The floor to which it goes. Once it rests, that below the one in the middle.</summary>
    public int GridY
    {
        get => _gridY;
        set
        {
            _gridY = value;
            _gridYTween?.Stop();
            _gridYTween = Scroll(static list => list.ScrollY, static (list, y) => list.ScrollY = y, CulcurateScrollY(_gridY));
        }
    }

    public float ScrollX
    {
        get => _scrollX;
        set
        {
            _scrollX = value;
            _contentViewContainer.SetAnchoredPosX(value);
            _bg.Object.Offset = new(value / 5, 0);
        }
    }

    public float ScrollY
    {
        get => _verticalList.scrollY;
        set => _verticalList.scrollY = value;
    }

    Tween? Scroll(Func<LabyrinthMapQuestList, float> get, Action<LabyrinthMapQuestList, float> set, float target)
    {
        if (_tweenSet.duration > 0)
            return Tween.Property(this, get, set, target, _tweenSet.duration, _tweenSet.ease, float.Lerp);
        set(this, target);
        return null;
    }

    public float CulcurateScrollX(int grid) => -grid * LabyrinthMapDefine.GRID_X;

    public float CulcurateScrollY(int grid) => LabyrinthMapDefine.GRID_Y * (Floors.Count - 1 - grid);

    public int CulcurateGridY(float scrollY)
    {
        var top = Floors.Count - 1;
        return Math.Clamp((int)MathF.Round(top - scrollY / LabyrinthMapDefine.GRID_Y - 1), 0, top);
    }

    protected override void OnFrame()
    {
        if (_data is null)
            return;
        if (!isIntroScroll)
            ShowLevelButtons();
        _gridY = CulcurateGridY(ScrollY);
        // Also where it already stands on its floor when it first appears.
        _bg.UpdateData(_data, Floors[_gridY]);
    }

    // ---- the player's hand

    void OnFlick(VeltoFlick.FlickDirection dir)
    {
        if (isIntroScroll)
            return;
        if (dir == VeltoFlick.FlickDirection.Right)
            ToRight();
        else if (dir == VeltoFlick.FlickDirection.Left)
            ToLeft();
    }

    public void ToUp()
    {
        if (Floors.GetSafeValue(_gridY) is { } current)
            GoTo(current.Floor < Latest.Floor - 1 ? Latest : _data!.FinalMainLabyrinthMapQuestData);
    }

    public void ToDown()
    {
        if (Floors.GetSafeValue(_gridY) is not { } current)
            return;
        if (current.Floor < Latest.Floor)
        {
            GridX = 0;
            GridY = 0;
        }
        else
            GoTo(Latest);
    }

    public void ToLeft() => GridX = 0;

    /// <summary>To the side rooms. Where none is in sight, to the nearest.</summary>
    public void ToRight()
    {
        GridX = 1;
        var middle = Floors.Count - 1 - (int)MathF.Round(ScrollY / LabyrinthMapDefine.GRID_Y);
        if (SideRooms.MinBy(DistanceOf) is { } room && DistanceOf(room) > ROWS_IN_SIGHT)
            GridY = (int)room.Position.Y;

        int DistanceOf(IUserLabyrinthMapQuestData room) => Math.Abs((int)room.Position.Y - middle);
    }

    void GoTo(IUserLabyrinthMapQuestData floor)
    {
        GridX = (int)floor.Position.X;
        GridY = (int)floor.Position.Y;
    }

    IEnumerable<IUserLabyrinthMapQuestData> SideRooms =>
        _data!.UserLabyrinthMapData.LabyrinthMapQuestDataList.Where(static room => room.LabyrinthMapQuestType == LabyrinthMapQuestType.SUB);

    void ShowButtons(bool areShown)
    {
        foreach (var button in (VeltoButtonBase[])[_upButton, _downButton, _leftButton, _rightButton])
            button.Object.Active = false;
        if (!areShown)
            return;
        ShowLevelButtons();
        ShowSideButtons();
    }

    // Neither leads on from the end that it points to.
    void ShowLevelButtons()
    {
        _upButton.Object.Active = ScrollY > 1;
        _downButton.Object.Active = ScrollY < CulcurateScrollY(0) - 1;
    }

    void ShowSideButtons()
    {
        _leftButton.Object.Active = _gridX > 0;
        _rightButton.Object.Active = _gridX == 0 && SideRooms.Any();
    }

    // ---- what has opened

    /// <param name="callback">Called once, when everything new has been shown or skipped.</param>
    public void Show(Action? callback)
    {
        _showComplete = callback;
        _skipButton.OnClickHandler = Skip;
        _showRoutine = Run(ShowNew());
    }

    async Routine ShowNew()
    {
        foreach (var cell in BeginIntroScroll())
        {
            _tweenSet = _introTweenSet;
            GoTo(cell.QuestData);
            await cell.NewOpen();
        }
        Finish();
    }

    public void Skip()
    {
        _showRoutine?.Stop();
        _tweenSet = _userInteractionTweenSet;
        foreach (var cell in BeginIntroScroll())
        {
            cell.BeginNewOpen();
            GoTo(cell.QuestData);
        }
        Finish();
    }

    /// <returns>The cells of what is new, floors before side rooms.</returns>
    List<LabyrinthMapQuestCellView> BeginIntroScroll()
    {
        var cells = ActiveCells();
        cells.ForEach(static cell => cell.OnIntroScrollStart());
        return [.. cells.Where(static cell => cell.QuestData.IsNewOpen).OrderBy(static cell => cell.QuestData.LabyrinthMapQuestType)];
    }

    List<LabyrinthMapQuestCellView> ActiveCells()
    {
        var cells = new List<LabyrinthMapQuestCellView>();
        for (var row = _verticalList.Visible.First; row < _verticalList.Visible.End; row++)
            if (_verticalList.CellAt(row) is LabyrinthMapQuestCellView cell)
                cells.AddRange(cell.WithSide());
        return cells;
    }

    void Finish()
    {
        ActiveCells().ForEach(static cell => cell.OnIntroScrollEnd());
        isIntroScroll = false;
        _tweenSet = _userInteractionTweenSet;
        _delegate.OnReadNewOpen?.Invoke();
        var complete = _showComplete;
        _showComplete = null;
        complete?.Invoke();
        _skipButton.Object.Active = false;
        _upButton.OnClickHandler = ToUp;
        _downButton.OnClickHandler = ToDown;
        _leftButton.OnClickHandler = ToLeft;
        _rightButton.OnClickHandler = ToRight;
        ShowButtons(true);
    }

    // ---- rows

    public int CellCount(TableView table) => Floors.Count;

    public Vector2 CellSize(TableView table, int index) => new(table.Object.Size.X, LabyrinthMapDefine.GRID_Y);

    public TableCell CellAt(TableView table, int index)
    {
        var cell = table.Reuse<LabyrinthMapQuestCellView>();
        cell.Setup(null, _character);
        cell.UpdateData(_data!, Floors[Floors.Count - 1 - index], isIntroScroll, _delegate);
        return cell;
    }
}
