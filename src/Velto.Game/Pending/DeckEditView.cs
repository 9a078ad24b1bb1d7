namespace Velto;

/// <summary>Stands where the pages that change a deck will be: says so, and leads back.</summary>
public class DeckEditView : Component
{
    [Scene]
    VeltoButtonBase _topBackButton;

    public void BindInit(IDeckEditDelegate deckEditDelegate) =>
        _topBackButton.OnClickHandler = () => deckEditDelegate.OnSlideContent(DeckType.Top, false, null);

    public async Routine OnLoadContentViewInit() => await Wait.Frame;

    public Routine OnStartContentViewInit(int slotIndex) => Routine.Done;

    public async Routine HideContentView() => await Wait.Frame;

    public bool IsEnableCharacterSwitch() => false;

    public void UpdateCharacterSlotChanged() => throw new NotImplementedException();

    public void UpdateCharacterSlotIndexChanged() => throw new NotImplementedException();

    public void UpdateCharacterListChanged() => throw new NotImplementedException();

    public void UpdateWeaponSlotChanged() => throw new NotImplementedException();

    public void UpdateWeaponListChanged() => throw new NotImplementedException();

    public void UpdateSkillChanged() => throw new NotImplementedException();

    public void UpdateSkillSlotChanged() => throw new NotImplementedException();
}
