namespace Velto;

/// <summary>The player's weapons on five tabs, one for each position: tabs with badges, flicks, and two grids of which one slides in for the other.</summary>
/// <remarks>
/// In the layout of a screen <c>_pager fill margin=0,648,0,170</c>, in its view
/// <code>
/// _pager.Setup&lt;WeaponEvolutionGridListView&gt;(FillGrid, OnTap, OnLongTap, CountOf);   // once
/// _pager.Refresh();                                                                 // whenever the lists or their order have changed
///
/// void FillGrid(WeaponEvolutionGridListView grid, WeaponPosition position) =>
///     grid.SetupWeaponList(ListOf(position), WeaponCellView.WeaponCellType.BASE_WEAPON, Model.Sortkey, _selection.Mark);
/// </code>
/// </remarks>
public class WeaponPager : Component
{
    const string TAB_PREFIX_NAME = "WEAPON_CATEGORY_";
    static readonly WeaponPosition[] POSITIONS = Enum.GetValues<WeaponPosition>();

    [Scene]
    SceneObject _tabAnchor,
        _gridContainer;

    [Scene]
    HorizontalSlider _horizontalSlider;

    Action<WeaponGridListView, WeaponPosition> _fill = null!;
    Func<WeaponPosition, int>? _badgeOf;
    VeltoTab? _tab;
    bool _isSliding;

    /// <summary>The one that is shown; while another slides in, still the old one.</summary>
    public WeaponGridListView Grid { get; private set; } = null!;
    WeaponGridListView _notActiveGrid = null!;

    public WeaponPosition Position { get; private set; }

    /// <summary>The list of another position has arrived.</summary>
    public event Action<WeaponPosition>? PositionChanged;

    /// <param name="fill">Gives a grid the weapons of a position with <see cref="WeaponGridListView.SetupWeaponList"/>.</param>
    /// <param name="badgeOf">The number on a position's tab; 0 shows none.</param>
    public void Setup<TGrid>(
        Action<TGrid, WeaponPosition> fill,
        Action<WeaponCellView>? onCellClicked,
        Action<WeaponCellView>? onCellLongClicked,
        Func<WeaponPosition, int>? badgeOf = null
    )
        where TGrid : WeaponGridListView
    {
        if (Grid.Live is not null)
            return;
        _fill = (grid, position) => fill((TGrid)grid, position);
        _badgeOf = badgeOf;
        Grid = Create();
        _notActiveGrid = Create();
        _notActiveGrid.SetActive(false);
        _tab = CommonUIFactory.Instance.CreateTab(
            [
                .. POSITIONS.Select(position => new VeltoTabData(
                    I18nHelper.Get(TAB_PREFIX_NAME + position),
                    () => ChangeWeaponPosition(position)
                )),
            ],
            _tabAnchor,
            VeltoTab.TabWidth.WIDTH_1080,
            VeltoTab.TabHeight.HEIGHT_110,
            VeltoTab.TabFontSize.FONTSIZE_MINI
        );

        WeaponGridListView Create()
        {
            var grid = Template.For<TGrid>().Create(_gridContainer);
            grid.SetupCellTappedDelegate(onCellClicked, onCellLongClicked);
            grid.Grid.SetEvent(OnFlick);
            return grid;
        }
    }

    /// <summary>Fills the grid and the badges anew.</summary>
    public void Refresh()
    {
        UpdateTabNoti();
        _fill(Grid, Position);
    }

    void UpdateTabNoti()
    {
        if (_badgeOf is null)
            return;
        foreach (var position in POSITIONS)
            _tab.Live?.UpdateNotiNumber((int)position, _badgeOf(position));
    }

    /// <summary>Nothing on the screen takes taps while it slides.</summary>
    public void ChangeWeaponPosition(WeaponPosition position)
    {
        if (_isSliding || position == Position)
            return;
        Block(true);
        _tab.Live?.UpdateSelected((int)position);
        _fill(_notActiveGrid, position);
        var isMoveToLeft = Position < position;
        Run(
            _horizontalSlider.ChangeSlideContent(
                Grid.Object,
                _notActiveGrid.Object,
                isMoveToLeft,
                Arrived,
                fadeinCompleteCallback: null,
                isMute: false
            )
        );

        void Arrived()
        {
            Position = position;
            (Grid, _notActiveGrid) = (_notActiveGrid, Grid);
            _notActiveGrid.DeactivateCells();
            Block(false);
            PositionChanged?.Invoke(position);
        }
    }

    void Block(bool block)
    {
        _isSliding = block;
        Engine.Current.Kernel.Events.Publish(new BlockContentClickEvent { block = block, owner = this });
    }

    void OnFlick(VeltoFlick.FlickDirection direction)
    {
        // A lesson points at a cell that must stay where it is.
        if (TutorialView.Instance?.IsForceTutorial() == true)
            return;
        var next = direction switch
        {
            VeltoFlick.FlickDirection.Right => Position + 1,
            VeltoFlick.FlickDirection.Left => Position - 1,
            _ => Position,
        };
        if (Enum.IsDefined(next))
            ChangeWeaponPosition(next);
    }

    protected override void OnDestroyed()
    {
        if (_isSliding)
            Block(false);
    }
}
