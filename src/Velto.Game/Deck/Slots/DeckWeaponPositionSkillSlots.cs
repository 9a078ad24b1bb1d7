/*
 * Shows the chain and charge skills of a character sorted under the weapons that offer them, one
 * panel for each weapon position. Setup builds the panels, the description popup and the edit
 * button, and has to run first, since the other methods use what it creates. UpdateData asks the
 * edit delegate for the lists; the cells report back through ShowSkillPanel and HideSkillPanel,
 * which drive one shared popup.
 */
using static Velto.DeckEditWeaponContainer;

namespace Velto;

/// <summary>Below the four weapons of a character: the skills that each offers, and the way to the page where they are set.</summary>
public class DeckWeaponPositionSkillSlots : Component, IActiveSkillIconCellDelegate
{
    static readonly Vector3 DESCRIPTION_POSITION = new(-176, 159, 0);

    [Scene]
    SceneObject _attackContainer,
        _defenseContainer,
        _accessoryContainer,
        _bioContainer,
        _skillEditButtonContainer,
        _descriptionAnchor;

    [Scene]
    Template<DeckWeaponPositionSkillSlot> _deckWeaponPositionSkillSlotTemplate;

    readonly Dictionary<WeaponPosition, DeckWeaponPositionSkillSlot> _deckWeaponPositionSkillSlotList = [];
    IDeckEditDelegate _deckEditDelegate = null!;
    ActiveSkillDescriptionPopup _activeSkillDescriptionPopup = null!;
    VeltoButtonBase _skillContentSwitchButton = null!;

    public void Setup(IDeckEditDelegate deckEditDelegate)
    {
        _deckEditDelegate = deckEditDelegate;
        // The order must match WEAPON_POSITION_INDEX_MAP, because the loop pairs the two by index;
        // another order would put a weapon's skills below the wrong one.
        SceneObject[] containers = [_attackContainer, _defenseContainer, _accessoryContainer, _bioContainer];
        foreach (var (index, position) in WEAPON_POSITION_INDEX_MAP.Index())
        {
            var panel = _deckWeaponPositionSkillSlotTemplate.Create(containers[index]);
            panel.Setup(this, index);
            panel.UpdateCurrentBackground(false);
            _deckWeaponPositionSkillSlotList[position] = panel;
        }
        var factory = CommonUIFactory.Instance;
        _activeSkillDescriptionPopup = factory.CreateActiveSkillDescriptionPopup(_descriptionAnchor, DESCRIPTION_POSITION);
        _skillContentSwitchButton = factory.CreateSubButton(
            SubButton.ButtonType.ORANGE,
            _skillEditButtonContainer,
            SubButton.ButtonWidth.WIDTH_288,
            I18nHelper.Get("SKILL_SET")
        );
    }

    public void UpdateData()
    {
        // Chain skills come before charge skills, and FindAll keeps that order in each panel.
        List<DeckEditActiveSkillCellData> skills =
        [
            .. _deckEditDelegate.GetDeckSkillCellDataList(SkillType.CHAIN) ?? [],
            .. _deckEditDelegate.GetDeckSkillCellDataList(SkillType.CHARGE) ?? [],
        ];
        // A skill without a weapon has a null position, which equals none of the keys, so it lands
        // in no panel. A position with no skills gets an empty list, and its cells are emptied.
        foreach (var (position, panel) in _deckWeaponPositionSkillSlotList)
            panel.UpdateData(skills.FindAll(skill => skill?.UserWeapon?.Position == position));
    }

    public void UpdateCurrentSlot(int newIndex) => UpdateCurrentSlot(WEAPON_POSITION_INDEX_MAP[newIndex]);

    public void UpdateCurrentSlot(WeaponPosition newPosition)
    {
        foreach (var (position, panel) in _deckWeaponPositionSkillSlotList)
        {
            panel.UpdateCurrentBackground(position == newPosition);
            // The parent is the container that the panel was created in, so whole containers
            // change places.
            if (position != newPosition)
                panel.Object.Parent!.Index = 0; // behind the current one
        }
    }

    public void SetContentSwitchAction(Action? onSwitch) => _skillContentSwitchButton.OnClickHandler = onSwitch;

    public void ShowSkillPanel(IUserDeckActiveSkillSetData skillSetData)
    {
        _activeSkillDescriptionPopup.UpdateData(skillSetData);
        _activeSkillDescriptionPopup.Show();
    }

    public void HideSkillPanel() => _activeSkillDescriptionPopup.Hide();
}
