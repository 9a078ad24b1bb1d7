namespace Velto;

/// <summary>Base of the pages on which weapons are chosen to be moved.</summary>
public abstract class WarehouseChoiceContentView : WarehouseContentView
{
    const float FLASH_SECONDS = 0.25f,
        FLASH_REST = 1.2f,
        FLASH_SCALE = 1.2f;

    [Scene]
    Label _selectNumberText,
        _inductionText;

    /// <summary>Says what to do, and goes; or why nothing can be done, and stays.</summary>
    [Scene]
    SceneObject _induction;

    // The limit is known only once the page has its numbers.
    readonly WeaponSelection _selection = new(int.MaxValue);
    bool? _hasRoom;

    IWarehouseChoiceDelegate Choice => (IWarehouseChoiceDelegate)_warehouseDelegate;

    protected abstract string MainButtonKey { get; }
    protected abstract string InductionKey { get; }

    /// <summary>Why nothing can be moved just now.</summary>
    protected abstract string NoRoomKey { get; }
    protected abstract int MostWeapons { get; }

    protected override void InitCommonView()
    {
        _footer.OkButton.SetLabel(I18nHelper.Get(MainButtonKey));
        UpdateChoice();
    }

    protected override void UpdateGrid(WarehouseGridListView grid, WeaponPosition position) =>
        grid.UpdateData(
            _warehouseDelegate.GetWeaponDataListByPosition(position),
            NoContentTextType.NO_CONTENTS,
            _warehouseDelegate.GetFilterSortKey(),
            _selection.Mark
        );

    public void UpdateWeaponListView(WeaponPosition position)
    {
        if (!IsReady)
            return;
        UpdateChoice();
        if (position == _pager.Position)
            _pager.Refresh();
    }

    /// <summary>Chooses the weapon or lets it go; at the limit nothing more can be chosen.</summary>
    public void Toggle(WeaponCellView cell, Action<IUserWeaponData> choose, Action<IUserWeaponData> release)
    {
        _selection.Tap(cell, choose, release);
        UpdateChoice();
        CheckIfCapacityIsExceed();
    }

    void UpdateChoice()
    {
        _selection.Capacity = _warehouseDelegate.GetSelectCapacityNumber();
        _selection.Show(Choice.GetSelectedWeaponList());
        UpdateSelectNumber();
        UpdatePossessionNumber();
        if (_selection.Count > 0)
            EnableConfirmButton();
        else
            DisableConfirmButton();
        Explain(hasRoom: _selection.Capacity > 0);
    }

    public void UpdateSelectNumber() => _selectNumberText.Text = Choice.GetSelectNumberText();

    public void UpdatePossessionNumber() => ShowNumber(MostWeapons);

    /// <summary>Greys what can't be chosen any more.</summary>
    public void CheckIfCapacityIsExceed() => _pager.Grid.UpdateCells();

    public void EnableConfirmButton() => _footer.EnableOKButton();

    public void DisableConfirmButton() => _footer.DisableOKButton();

    // A move may take the last place.
    void Explain(bool hasRoom)
    {
        if (hasRoom == _hasRoom)
            return;
        _hasRoom = hasRoom;
        _inductionText.Text = I18nHelper.Get(hasRoom ? InductionKey : NoRoomKey);
        ShowInduction(isBrief: hasRoom);
    }

    void ShowInduction(bool isBrief)
    {
        _induction.Scale = new(FLASH_SCALE, FLASH_SCALE, 1);
        var coming = new Sequence().Then(_induction.FadeTo(1, FLASH_SECONDS)).With(_induction.ScaleTo(1, FLASH_SECONDS));
        if (isBrief)
            coming.Pause(FLASH_REST).Then(_induction.FadeTo(0, FLASH_SECONDS));
    }
}
