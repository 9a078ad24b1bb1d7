namespace Velto;

/// <summary>What the body of the liberation screen asks and tells.</summary>
public interface IWeaponLiberateSelectDelegate
{
    void FinishLoadContentView();
    int GetCurrentEnd();
    int GetRequiredEnd();

    /// <summary>How many the player could set free at once.</summary>
    int GetLiberatableCount(WeaponPosition position);

    /// <summary>Also those that the filter hides.</summary>
    bool HasLiberatable(WeaponPosition position);
    Sortkey GetFilterSortKey();
    IUserWeaponData? GetSelectWeaponData();
    List<IUserWeaponData> GetWeaponDataListByPosition(WeaponPosition position);
    void OnTapMainButton();
    void OnTapBackButton();
    void OnTapSortButton();
    void OnTapCell(WeaponCellView cell);
    void OnLongTapCell(WeaponCellView cell);
    void OnTapMaterial(IUserItemData item);
    void StartedAnimation();
    void FinishedAnimation();
}
