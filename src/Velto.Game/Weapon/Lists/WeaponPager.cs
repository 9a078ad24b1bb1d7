using R3;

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
public class WeaponPager : SlidingTabs
{
    const string TAB_PREFIX_NAME = "WEAPON_CATEGORY_";
    static readonly WeaponPosition[] POSITIONS = Enum.GetValues<WeaponPosition>();

    // Two grids serve five tabs, but each tab is found again as it was left.
    readonly Vector2[] _scrolled = new Vector2[POSITIONS.Length];

    Action<WeaponGridListView, WeaponPosition> _fillGrid = null!;
    Func<WeaponPosition, int>? _badgeOf;
    WeaponGridListView _notActiveGrid = null!;

    /// <summary>The one that is shown; while another slides in, still the old one.</summary>
    public WeaponGridListView Grid { get; private set; } = null!;
    public WeaponPosition Position => (WeaponPosition)Index;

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
        _fillGrid = (grid, position) => fill((TGrid)grid, position);
        _badgeOf = badgeOf;
        Grid = Create();
        _notActiveGrid = Create();
        _notActiveGrid.SetActive(false);
        Engine.Current.Kernel.Events.OnEvent<ListOrderChosenEvent>().Subscribe(_ => Array.Clear(_scrolled)).EndWith(this);
        Setup(Array.ConvertAll(POSITIONS, static position => I18nHelper.Get(TAB_PREFIX_NAME + position)), FillNext, Swap);

        WeaponGridListView Create()
        {
            var grid = Template.For<TGrid>().Create(Pages);
            grid.SetupCellTappedDelegate(onCellClicked, onCellLongClicked);
            ListenTo(grid.Grid);
            return grid;
        }
    }

    SceneObject FillNext(int index)
    {
        _scrolled[Index] = Grid.Grid.Position;
        _fillGrid(_notActiveGrid, (WeaponPosition)index);
        _notActiveGrid.Grid.ReloadNow();
        _notActiveGrid.Grid.Position = _scrolled[index];
        return _notActiveGrid.Object;
    }

    void Swap(int index)
    {
        (Grid, _notActiveGrid) = (_notActiveGrid, Grid);
        _notActiveGrid.DeactivateCells();
        PositionChanged?.Invoke(Position);
    }

    /// <summary>Fills the grid and the badges anew.</summary>
    public void Refresh()
    {
        if (Grid.Live is null)
        {
            Log.Error("delegate is null");
            return;
        }
        if (_badgeOf is not null)
            foreach (var position in POSITIONS)
                SetBadge((int)position, _badgeOf(position));
        _fillGrid(Grid, Position);
    }

    public void ChangeWeaponPosition(WeaponPosition position) => SlideTo((int)position);
}
