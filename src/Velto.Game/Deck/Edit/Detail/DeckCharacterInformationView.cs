namespace Velto;

/// <summary>One character of the deck in person, with its values; what a change has brought shows beside them for a moment.</summary>
public class DeckCharacterInformationView : Component
{
    const float MODEL_SCALE = 210,
        RELAX_SECONDS = 0.3f;

    [Scene]
    DeckCharacterInfoFrontCanvasView _deckCharacterInfoFrontCanvasView;

    [Scene]
    DeckCharacterParameterBox _paramBox;

    [Scene]
    CharacterModelView _characterModelView;

    IUserDeckCharacterEditData? _latestCharacterData;

    public void Setup(IActiveSkillIconCellDelegate activeSkillIconCellDelegate, CharacterModelCache cache)
    {
        _paramBox.Setup(activeSkillIconCellDelegate);
        _deckCharacterInfoFrontCanvasView.Setup();
        SetupCharacterModel(cache);
    }

    void SetupCharacterModel(CharacterModelCache cache)
    {
        _characterModelView.Setup(cache);
        _characterModelView.SetCharacterScale(MODEL_SCALE);
    }

    /// <param name="deckData">Without it nothing is compared.</param>
    public void UpdateData(IUserDeckCharacterEditData? data, IUserDeckData? deckData)
    {
        if (data is { CharacterId.Length: > 0 })
        {
            _deckCharacterInfoFrontCanvasView.UpdateData(data);
            _paramBox.UpdateData(data);
            UpdateDataForComparison(data, deckData);
            _characterModelView.SetEmpty(false, animation: false);
        }
        else
            SetEmpty();
        _latestCharacterData = data;
    }

    public void UpdateData(IUserDeckCharacterEditData? data, int paramBoxPageNumber)
    {
        UpdateData(data, deckData: null);
        _paramBox.ShowTargetPage(paramBoxPageNumber);
    }

    // Somebody who has only changed places is no gain or loss.
    void UpdateDataForComparison(IUserDeckCharacterEditData newData, IUserDeckData? deckData)
    {
        if (deckData is null || _latestCharacterData is not { CharacterId.Length: > 0 } before)
            return;
        var now = Array.Find(deckData.CharacterList, member => member?.CharacterId == before.CharacterId);
        if (now is null || !now.EquippedParam.Equals(before.EquippedParam))
            _paramBox.RefleshForComparison(newData, before);
    }

    public void SetEmpty()
    {
        _paramBox.UpdateData(null);
        _deckCharacterInfoFrontCanvasView.UpdateData(null);
        _characterModelView.ReuseCharacter();
        _characterModelView.SetEmpty(true, animation: false);
    }

    public int GetBoxCurrentPageNumber() => _paramBox.CurrentPage;

    public void UpdateModel(IUserDeckCharacterEditData? data, Action? onComplete) => LoadCharacterModel(data, onComplete);

    public void UpdateModelWeapon(IUserDeckCharacterEditData? chara, Action? onComplete) =>
        _characterModelView.UpdateWeapon(chara?.AttackWeapon, Relax + onComplete);

    public void LoadCharacterModel(IUserDeckCharacterData? character, Action? onComplete) =>
        _characterModelView.LoadCharacter(character, reuseCharacter: true, Relax + onComplete, onLate: TakeWeapon);

    // It may have been changed while the figure was on its way.
    void TakeWeapon() => UpdateModelWeapon(_latestCharacterData, null);

    void Relax() => _characterModelView.PlayCharaAnimation(WeaponAnimType.IDLE_LOOP, RELAX_SECONDS);
}
