namespace Velto;

/// <summary>Which weapons are chosen in a list: one, or up to a number. It only mirrors what the view model holds, and marks the cells by it.</summary>
/// <remarks>
/// <code>
/// readonly WeaponSelection _selection = new(10);
///
/// _selection.Show(Model.SelectedWeapons);    // after each change of the choice
/// grid.UpdateCells();                        // which marks all cells with the grid's onCellUpdated, _selection.Mark
///
/// void OnTap(WeaponCellView cell) => _selection.Tap(cell, ExecuteSelectWeapon, ExecuteDeselectWeapon);
/// </code>
/// </remarks>
/// <param name="capacity">With 1, another weapon takes the place of the chosen one.</param>
/// <param name="keepsLocked">Locked weapons are grey and can't be chosen, because what is chosen is lost.</param>
public class WeaponSelection(int capacity = 1, bool keepsLocked = false)
{
    readonly HashSet<string> _ids = [];
    readonly bool _isSingle = capacity == 1; // not where one place is left of many

    public int Capacity { get; set; } = capacity;

    /// <summary>Chosen things that are no weapons but count as well.</summary>
    public int Others { get; set; }
    public int Count => _ids.Count + Others;
    public bool IsFull => Count >= Capacity;

    public bool Contains(IUserWeaponData weapon) => _ids.Contains(weapon.UserWeaponId);

    public void Show(IUserWeaponData? weapon)
    {
        _ids.Clear();
        if (weapon is { UserWeaponId.Length: > 0 })
            _ids.Add(weapon.UserWeaponId);
    }

    public void Show(IEnumerable<IUserWeaponData>? weapons)
    {
        _ids.Clear();
        _ids.UnionWith(weapons?.Select(static weapon => weapon.UserWeaponId) ?? []);
    }

    public void Mark(WeaponCellView cell)
    {
        var isChosen = Contains(cell.WeaponData);
        if (cell.IsSelected != isChosen)
            cell.IsSelected = isChosen;
        cell.IsDisabled = (keepsLocked && cell.WeaponData.IsLock) || (!_isSingle && IsFull && !isChosen);
    }

    /// <summary>Chooses the weapon of a cell or lets it go. Nothing happens to a locked one, or when no more can be chosen.</summary>
    public void Tap(WeaponCellView cell, Action<IUserWeaponData> choose, Action<IUserWeaponData> release)
    {
        if (Contains(cell.WeaponData))
            release(cell.WeaponData);
        else if (!(keepsLocked && cell.WeaponData.IsLock) && (_isSingle || !IsFull))
            choose(cell.WeaponData);
    }

    /// <summary>How many are chosen of how many; with none, what there is to do.</summary>
    public string Describe(string directionKey) =>
        Count == 0
            ? I18nHelper.Get(directionKey)
            : $"{I18nHelper.Get("WEAPON_SELECT_INFORMATION")} [<color=#ff9c00>{Count}</color> / {Capacity}]";
}
