using static Velto.DeckEditWeaponContainer;

namespace Velto;

/// <summary>One list of weapons for each of the four slots; that of the chosen slot slides in.</summary>
public class DeckEditWeaponListContainer : Component
{
    [Scene]
    Template<DeckEditWeaponGridListView> _deckEditWeaponGridListViewTemplate;

    [Scene]
    HorizontalSlider _horizontalSlider;

    readonly Dictionary<WeaponPosition, DeckEditWeaponGridListView> _viewsList = [];
    IDeckEditWeaponContainerDelegate _deckEditWeaponContainerDelegate = null!;

    int CurrentSlot => SlotOf(_deckEditWeaponContainerDelegate.GetWeaponPosition());

    DeckEditWeaponGridListView ListOf(int slotIndex) => _viewsList[WEAPON_POSITION_INDEX_MAP[slotIndex]];

    public void Setup(IDeckEditWeaponContainerDelegate deckEditWeaponContainerDelegate)
    {
        _deckEditWeaponContainerDelegate = deckEditWeaponContainerDelegate;
        foreach (var position in WEAPON_POSITION_INDEX_MAP)
        {
            var list = _viewsList[position] = _deckEditWeaponGridListViewTemplate.Create(Object);
            list.SetActive(position == deckEditWeaponContainerDelegate.GetWeaponPosition());
            list.Setup(deckEditWeaponContainerDelegate);
            list.Flick.onFlick += FlickContent;
        }
    }

    public void UpdateData()
    {
        for (var slotIndex = 0; slotIndex < WEAPON_POSITION_INDEX_MAP.Length; slotIndex++)
            UpdateData(slotIndex);
    }

    public void UpdateData(int slotIndex)
    {
        var position = WEAPON_POSITION_INDEX_MAP[slotIndex];
        var weapons = _deckEditWeaponContainerDelegate.GetDeckEditWeaponCellDataList();
        ListOf(slotIndex).UpdateData(weapons?.FindAll(cell => cell.Weapon.Position == position));
    }

    public void RefreshListData(int slotIndex) => ListOf(slotIndex).RefreshListData();

    public void FlickContent(VeltoFlick.FlickDirection direction)
    {
        var next = direction switch
        {
            VeltoFlick.FlickDirection.Right => CurrentSlot + 1,
            VeltoFlick.FlickDirection.Left => CurrentSlot - 1,
            _ => -1,
        };
        if (next >= 0 && next < WEAPON_POSITION_INDEX_MAP.Length)
            _deckEditWeaponContainerDelegate.OnTapSlot(next);
    }

    /// <summary>From the list of the position that is chosen now, so call it before the new one is stored.</summary>
    public void SlideContent(int nextSlotIndex, Action? fadeCompleteCall)
    {
        var current = CurrentSlot;
        if (current < 0 || current == nextSlotIndex)
            return;
        var leaving = ListOf(current).Object;
        var coming = ListOf(nextSlotIndex).Object;
        Run(_horizontalSlider.ChangeSlideContent(leaving, coming, current < nextSlotIndex, Arrived, fadeCompleteCall, isMute: false));

        void Arrived() => _deckEditWeaponContainerDelegate.SetWeaponPosition(WEAPON_POSITION_INDEX_MAP[nextSlotIndex]);
    }
}
