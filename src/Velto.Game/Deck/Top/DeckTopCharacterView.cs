/*
 * Keeps four views and changes whom they show when the deck changes. UpdateData sends everybody
 * out, waits until all have stopped, then lets UpdateCharacterModels load the next people, who
 * each run in as soon as they are ready. Choosing is separate: SetCurrentIndex only notes a chair,
 * and SetSelected marks its view, either on arrival or on a tap. Setup has to create the views
 * first, and news of taps, flicks and loading goes to the IDeckTopCharacterViewDelegate.
 */
namespace Velto;

/// <summary>The people of a deck in a row. They run off when the page is turned, and those of the next deck run in.</summary>
public class DeckTopCharacterView : Component
{
    const int CHARACTER_NUM = 4;
    const float PITCH = 228,
        RELAX_SECONDS = 0.3f;

    [Scene]
    Template<DeckTopCharacterModelView> _characterModelViewTemplate;

    [Scene]
    Color _defaultColor,
        _selectedColor;

    readonly float _charaScale = 280,
        _depthAdjust = 500,
        _positionAdjust = 500,
        _runSpeed = 2.75f;
    readonly WeaponAnimType _defaultAnimType = WeaponAnimType.IDLE_LOOP,
        _selectedAnimType = WeaponAnimType.WIN_READY;
    readonly List<DeckTopCharacterModelView> _characterModels = [];
    IDeckTopCharacterViewDelegate? _target;
    DeckTopCharacterModelView? _currentCharacter;
    int _currentIndex;
    /// <summary>
    /// True from the start of the run out until the next people have been asked for; clicks and
    /// further decks are refused meanwhile.
    /// </summary>
    bool _isRunningOut;

    public void Setup(IDeckTopCharacterViewDelegate target)
    {
        _target = target;
        SetupCharacterModels();
    }

    public void SetupCharacterModels()
    {
        VeltoAssetManager.HurryFor(this); // four people are some twenty files
        var cache = Object.GetOrAdd<CharacterModelCache>();
        foreach (var slot in Enumerable.Range(0, CHARACTER_NUM))
        {
            var view = _characterModelViewTemplate.Create(Object);
            view.Setup(cache);
            // For slots 0 to 3 this gives x -342, -114, 114 and 342, centred on 0, and depths 500,
            // 1000, 1500 and 2000.
            view.Object.Position = new((slot - (CHARACTER_NUM - 1) / 2f) * PITCH, 0, _positionAdjust + slot * _depthAdjust);
            view.SetCharacterScale(_charaScale);
            view.SetSlotNumberSprite(DeckShapes.SlotNumber(slot));
            view.SetBaseSpriteColor(_defaultColor);
            view.SetOnFlickHandler(direction => _target?.OnFlickCharacter(slot, direction));
            _characterModels.Add(view);
        }
    }

    /// <summary>Who is chosen when he arrives.</summary>
    public void SetCurrentIndex(int index) => _currentIndex = index;

    public new bool IsRunning() => _characterModels.Exists(static view => view.IsRunning);

    /// <summary>Running in doesn't count.</summary>
    public bool IsLoading() => _isRunningOut || _characterModels.Exists(static view => view.IsLoading);

    public void PlayCharaAnimation(Enum animType)
    {
        // A run has its own animation, which this one would replace while the character still
        // moves.
        if (IsRunning())
            return;
        foreach (var view in _characterModels)
            view.PlayCharaAnimation(animType, 0);
    }

    // ---- another deck

    public void UpdateData(IUserDeckData? deckData, bool moveToLeft)
    {
        // Running in doesn't block, so the page can be turned again while people arrive; RunOut
        // then stops their runs.
        if (deckData is null || IsLoading())
            return;
        // Only the mark is taken away here; animation and plate colour are set anew by the run and
        // by BringIn.
        _currentCharacter.Live?.Selected = false;
        _currentCharacter = null;
        Run(RunOutCharacterModels(moveToLeft, () => UpdateCharacterModels(deckData, moveToLeft)));
    }

    public async Routine RunOutCharacterModels(bool moveToLeft, Action? onComplete)
    {
        _isRunningOut = true;
        foreach (var view in _characterModels)
            view.RunOut(moveToLeft, _runSpeed, null, null);
        await Wait.Until(() => !IsRunning());
        // The flag falls only after this call, so IsLoading stays true while the next people are
        // requested.
        onComplete?.Invoke();
        _isRunningOut = false;
    }

    public void UpdateCharacterModels(IUserDeckData? deckData, bool moveToLeft)
    {
        var characters = deckData?.CharacterList ?? [];
        var count = Math.Min(characters.Length, _characterModels.Count);
        // All first, so that whoever only changes places is found in the cache.
        for (var slot = 0; slot < count; slot++)
            if (!_characterModels[slot].IsSameCharacter(characters[slot]?.AssetId))
                _characterModels[slot].ReuseCharacter();
        // The next people come from the side opposite to where the last ones left: with moveToLeft
        // they enter from the right.
        for (var slot = 0; slot < count; slot++)
            BringIn(slot, characters[slot], fromLeft: !moveToLeft);
    }

    void BringIn(int slot, IUserDeckCharacterData? character, bool fromLeft)
    {
        var view = _characterModels[slot];
        view.SetBaseSpriteColor(_defaultColor);
        view.SetOnClickHandler(() =>
        {
            if (_isRunningOut)
                return; // who runs off is of the last deck, and who is chosen would be of the next
            // An empty chair can't be chosen, but its click is still reported, so that the
            // delegate can offer to fill it.
            if (!string.IsNullOrEmpty(character?.AssetId))
                SetSelected(slot);
            OnClickCharacter(slot);
        });
        view.LoadCharacter(character, reuseCharacter: true, onComplete: RunIn, onLate: RunIn);

        void RunIn()
        {
            view.SetCharacterPosition(-Vector3.UnitZ);
            // Comes after the position, whose x of 0 would otherwise put the character back in the
            // middle with no way left to run.
            view.SetOutSide(fromLeft);
            view.RunInto(_runSpeed, Arrived, () => OnLoadComplete(view));
        }

        void Arrived()
        {
            if (_currentIndex == slot)
                SetSelected(slot);
        }
    }

    public void OnLoadComplete(DeckTopCharacterModelView view)
    {
        _target?.OnLoadComplete(view);
        if (!IsLoading())
            _target?.OnLoadAllComplete();
    }

    // ---- the chosen one

    public void OnClickCharacter(int index) => _target?.OnClickCharacter(index);

    public void SetSelected(int index)
    {
        if (_characterModels.GetSafeValue(index).Live is not { } chosen)
            return;
        _currentIndex = index;
        // First the former, then the new: when the same one is chosen again, the marks taken off
        // here are put back below.
        if (_currentCharacter.Live is { } before)
        {
            before.Selected = false;
            before.PlayCharaAnimation(_defaultAnimType, RELAX_SECONDS);
            before.SetBaseSpriteColor(_defaultColor);
        }
        _currentCharacter = chosen;
        chosen.Selected = true;
        chosen.PlayCharaAnimation(_selectedAnimType, 0);
        chosen.SetBaseSpriteColor(_selectedColor);
        UpdateDepth();
    }

    /// <summary>The chosen one in front, the others behind him in their order.</summary>
    public void UpdateDepth()
    {
        var behind = 0;
        foreach (var view in _characterModels)
        {
            // With slot 2 chosen the rows are 1, 2, 0 and 3, and the depths 1000, 1500, 500 and
            // 2000.
            var row = view.Selected ? 0 : ++behind;
            view.Object.SetPositionZ(_positionAdjust + row * _depthAdjust);
            view.Object.Index = view.Selected ? int.MaxValue : 0; // flat things are drawn in order, whatever their depth
        }
    }
}
