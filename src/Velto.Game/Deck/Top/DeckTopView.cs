/*
 * Shows the current deck and passes what the player does on to an IDeckTopDelegate, which keeps
 * the decks, the current deck and the current slot; this class itself keeps little more than the
 * deck that is to be copied. BindInit comes first, then OnLoadContentViewInit builds everything
 * invisible, and OnStartContentViewInit fades it in and brings the people on. Turning the page
 * goes through ShowDeck, which sets index and slot at the delegate before the header, the row of
 * people and the status view read them back.
 */
namespace Velto;

/// <summary>One deck at a time: its people in a row, and what the chosen one carries. From here it is led, copied, recommended and changed.</summary>
public class DeckTopView : Component, IDeckTopCharacterViewDelegate, ICharacterStatusViewDelegate
{
    const float FADE_DURATION = 0.35f,
        LOAD_DELAY = 0.3f,
        RUN_OUT_DELAY = 0.1f,
        BADGE_FADE = 0.25f,
        BADGE_REST = 0.75f;
    /// <summary>
    /// Below every real index, since 0 is the first deck.
    /// </summary>
    const int NOTHING_COPIED = -1;

    static CommonUIFactory Factory => CommonUIFactory.Instance;

    [Scene]
    SceneObject _charactorEditButtonContainer,
        _weaponEditButtonContainer,
        _autoButtonContainer,
        _copyButtonContainer,
        _leaderButtonContainer,
        _headerContainer,
        _buttonContainer,
        _copyResult;

    [Scene]
    Image _leaderFlag;

    [Scene]
    VeltoButtonBase _prevButton,
        _nextButton;

    [Scene]
    Label _deckNumberText;

    [Scene]
    TotalPowerLabel _totalPowerText;

    [Scene]
    VeltoDots _dots;

    [Scene]
    VeltoFlick _flick;

    [Scene]
    DeckTopStatusView _statusView;

    [Scene]
    DeckTopCharacterView _characterView;

    IDeckTopDelegate _deckTopDelegate = null!;
    MiniSubButton _copyButton = null!,
        _leaderButton = null!;
    int _copyDeckIndex = NOTHING_COPIED;

    public MiniSubButton? AutoButton { get; private set; }

    /// <summary>For the guide.</summary>
    public Action? OnLoadData { get; set; }

    /// <summary>
    /// _copyResult is left out, because CopyDeck fades it by itself.
    /// </summary>
    SceneObject[] FadingParts => [_headerContainer, _buttonContainer, _characterView.Object, _statusView.Object];

    // ---- coming and going

    public void BindInit(IDeckTopDelegate deckTopDelegate) => _deckTopDelegate = deckTopDelegate;

    public async Routine OnLoadContentViewInit()
    {
        Setup();
        await Wait.Frame;
    }

    void Setup()
    {
        // The text table knows these two by their own words.
        AddEditButton(_charactorEditButtonContainer, "キャラクター", DeckType.CharactorEdit);
        AddEditButton(_weaponEditButtonContainer, "化宝具", DeckType.WeaponEdit);
        _leaderButton = AddSmallButton(_leaderButtonContainer, MiniSubButton.ButtonWidth.WIDTH_288, "LEADER_CHANGE", ChangeLeader);
        _leaderButton.SetActive(false);
        AutoButton = AddSmallButton(
            _autoButtonContainer,
            MiniSubButton.ButtonWidth.WIDTH_210,
            "RECOMMEND_PARTY_BUTTON_LABEL",
            ShowRecommendPopup
        );
        _copyButton = AddSmallButton(_copyButtonContainer, MiniSubButton.ButtonWidth.WIDTH_210, "COPY", CopyOrPaste);
        _prevButton.OnClickHandler = ShowPreviousDeck;
        _nextButton.OnClickHandler = ShowNextDeck;
        // The number of dots is taken once, so the delegate must have its deck list by now.
        _dots.Setup(GetDeckDataCount());
        _flick.onFlick += OnFlick;
        _characterView.Setup(this);
        _statusView.Setup(this);
        // Set at once, without a fade, so that LoadData can fade them in from nothing.
        foreach (var part in FadingParts)
            Hide(part, animation: false);
        Hide(_copyResult, animation: false);

        // Or empty plates would fade in, and be filled only a moment later.
        UpdateHeader();
        UpdateCharacterStatus();
    }

    void AddEditButton(SceneObject container, string labelKey, DeckType type) =>
        Factory.CreateMainButton(MainButton.ButtonType.ORANGE, container, I18nHelper.Get(labelKey)).OnClickHandler = () =>
        {
            // While people run out or load, the tap is dropped and the page stays.
            if (!IsLoading())
                ChangeDeckType(type);
        };

    static MiniSubButton AddSmallButton(SceneObject container, MiniSubButton.ButtonWidth width, string labelKey, Action onClick)
    {
        var button = Factory.CreateMiniSubButton(MiniSubButton.ButtonType.GRAY, container, width, I18nHelper.Get(labelKey));
        button.OnClickHandler = onClick;
        return button;
    }

    public Routine OnStartContentViewInit() => LoadData();

    public async Routine LoadData()
    {
        _statusView.PreLoad();
        foreach (var part in FadingParts)
            Show(part, animation: true);
        await Wait.Seconds(LOAD_DELAY);
        await Wait.Until(() => !IsLoading()); // or the deck as it was before would stay
        // The index is the current one, so ShowDeck keeps the chosen slot unless its chair is
        // empty.
        ShowDeck(_deckTopDelegate.GetCurrentDeckIndex(), moveToLeft: true);
        // A copy begun before doesn't outlive a reload: the button is back to COPY.
        SetupCopyButton();
        OnLoadData?.Invoke();
        await Wait.Frame;
    }

    public async Routine HideContentView()
    {
        // Started but not awaited: the caller gets control back after one frame while the people
        // still run off.
        Run(RunOut());
        await Wait.Frame;
    }

    public async Routine RunOut()
    {
        await Wait.Seconds(RUN_OUT_DELAY);
        await _characterView.RunOutCharacterModels(moveToLeft: true, null);
    }

    public static void Show(SceneObject? target, bool animation) => SetAlpha(1, target, animation);

    public static void Hide(SceneObject? target, bool animation) => SetAlpha(0, target, animation);

    public static void SetAlpha(float alpha, SceneObject? target, bool animation)
    {
        if (animation)
            target.Live?.FadeTo(alpha, FADE_DURATION);
        else
            target.Live?.Alpha = alpha;
    }

    // ---- from deck to deck

    public int GetDeckDataCount() => _deckTopDelegate?.GetDeckDataList()?.Count ?? 0;

    public bool IsLoading() => _characterView.IsLoading();

    public void ShowPreviousDeck() => TurnPage(-1);

    public void ShowNextDeck() => TurnPage(1);

    void TurnPage(int step)
    {
        // Adding count keeps the remainder from going negative: with 5 decks, one step back from 0
        // gives (0 - 1 + 5) % 5 = 4, and one step on from 4 gives 10 % 5 = 0.
        if (GetDeckDataCount() is > 0 and var count)
            ShowDeck((_deckTopDelegate.GetCurrentDeckIndex() + step + count) % count, moveToLeft: step > 0);
        VeltoAudioManager.Instance.Live?.PlaySE(SEAudioDefine.FLICK_SLIDE, false);
    }

    public void ShowDeck(int index, bool moveToLeft)
    {
        // IsLoading has to be checked before the delegate is told, or the index would move on
        // while the row, which refuses new data then, still showed the old deck. The index must
        // not be negative.
        if (index >= GetDeckDataCount() || IsLoading())
            return;
        // Asked before SetCurrentDeckIndex, after which the two would be equal.
        var isAnother = index != _deckTopDelegate.GetCurrentDeckIndex();
        // From here on the delegate answers for the new deck, so the slot is sought among its
        // people; if nobody sits there, Math.Max turns -1 into slot 0.
        _deckTopDelegate.SetCurrentDeckIndex(index);
        // Who was chosen still is, back from the pages that change him. An empty deck shows its first chair.
        if (isAnother || _deckTopDelegate.GetCurrentCharacterData() is not { CharacterId.Length: > 0 })
            _deckTopDelegate.SetCurrentSlot(Math.Max(0, GetFirstCharacterSlotIndex(_deckTopDelegate.GetCurrentDeckData())));
        UpdateDeckData(moveToLeft);
        UpdateCharacterStatus();
    }

    /// <summary>-1 when nobody sits in it.</summary>
    public static int GetFirstCharacterSlotIndex(IUserDeckData? deckData) =>
        Array.FindIndex(deckData?.CharacterList ?? [], static character => character is { CharacterId.Length: > 0 });

    public void UpdateDeckData(bool moveToLeft)
    {
        UpdateHeader();
        _characterView.UpdateData(_deckTopDelegate.GetCurrentDeckData(), moveToLeft);
        // The row reads this when somebody arrives, so it must be set before the next people are
        // in.
        _characterView.SetCurrentIndex(_deckTopDelegate.GetCurrentSlot());
    }

    void UpdateHeader()
    {
        if (_deckTopDelegate.GetCurrentDeckData() is not { } deck)
            return;
        UpdateDot(deck.DeckIndex);
        UpdateDeckNumber(deck.DeckIndex);
        UpdateTotalPower(deck.TotalPower);
    }

    /// <summary>
    /// Decks count from 0 and the dots from 1, so deck 0 lights dot 1.
    /// </summary>
    public void UpdateDot(int num) => _dots.SwitchDot(num + 1);

    public void UpdateDeckNumber(int index) => _deckNumberText.Text = DeckNames.Of(index);

    public void UpdateTotalPower(int totalPower) => _totalPowerText.UpdateValue(totalPower);

    void OnFlick(VeltoFlick.FlickDirection direction)
    {
        switch (direction)
        {
            // Next means moveToLeft: the old people leave to the left and the new come from the
            // right.
            case VeltoFlick.FlickDirection.Right:
                ShowNextDeck();
                break;
            case VeltoFlick.FlickDirection.Left:
                ShowPreviousDeck();
                break;
            case VeltoFlick.FlickDirection.Up:
                PlayCharaAnimation(WeaponAnimType.IDLE_LOOP);
                PlayCharaAnimation(CommonAnimType.FLASH);
                break;
            case VeltoFlick.FlickDirection.Down:
                PlayCharaAnimation(CommonAnimType.DEAD);
                break;
        }
    }

    public void PlayCharaAnimation(Enum animType) => _characterView.PlayCharaAnimation(animType);

    // ---- the chosen character

    public void UpdateCharacterStatus()
    {
        _statusView.UpdateData(_deckTopDelegate.GetCurrentCharacterData());
        UpdateLeader();
    }

    public void UpdateLeader()
    {
        var character = _deckTopDelegate.GetCurrentCharacterData();
        UpdateLeader(IsLeader(character));
        // The container is switched off for an empty chair and the button inside it for the
        // leader, so the button shows only for a character who could still become leader.
        _leaderButtonContainer.Active = character is { CharacterId.Length: > 0 }; // an empty chair can't lead
    }

    public void UpdateLeader(bool isLeader)
    {
        _leaderFlag.SetActive(isLeader);
        _leaderButton.SetActive(!isLeader);
    }

    /// <summary>
    /// Leader and character are matched by id, not by reference; a deck without a leader gives
    /// false for everybody.
    /// </summary>
    public bool IsLeader(IUserDeckCharacterEditData? character) =>
        _deckTopDelegate.GetCurrentDeckData()?.LeaderCharacter is { } leader && leader.CharacterId == character?.CharacterId;

    public void ChangeLeader() => _deckTopDelegate.ChangeLeader(_deckTopDelegate.GetCurrentSlot());

    public void ChangeDeckType(DeckType type) => _deckTopDelegate.OnSlideContent(type, true, null);

    public void ShowRecommendPopup() => _deckTopDelegate.ShowRecommendPopup(_deckTopDelegate.GetCurrentDeckIndex());

    public void OnClickCharacter(int index)
    {
        // Set first, because GetCurrentCharacterData goes by the current slot; a tapped empty
        // chair then leads to the page where a character is picked.
        _deckTopDelegate.SetCurrentSlot(index);
        if (string.IsNullOrEmpty(_deckTopDelegate.GetCurrentCharacterData()?.AssetId))
            ChangeDeckType(DeckType.CharactorEdit);
        else
            UpdateCharacterStatus();
    }

    public void OnFlickCharacter(int index, VeltoFlick.FlickDirection direction) => OnFlick(direction);

    public void OnLoadComplete(CharacterModelView view) { }

    public void OnLoadAllComplete() { }

    public void OnLongTappedCharacterThumbnail() => _deckTopDelegate.ShowDetailPopup(_deckTopDelegate.GetCurrentCharacterData());

    /// <summary>A place that holds nothing of the player's choice invites him to choose.</summary>
    public void OnTappedSkillSlot(IUserDeckActiveSkillSetData? skillData)
    {
        var skill = skillData?.Skill;
        // An unset chain place holds a default attack or nothing, an unset charge place nothing. A
        // tap on a skill of the player's own choice falls through and does nothing.
        if (_statusView.CurrentTabType == CharacterStatusTabType.CHAIN_SKILL && (skill is null || DefaultAttacks.Contains(skill.SkillId)))
            ChangeDeckType(DeckType.ChainSkillEdit);
        else if (_statusView.CurrentTabType == CharacterStatusTabType.CHARGE_SKILL && skill is null)
            ChangeDeckType(DeckType.ChargeSkillEdit);
    }

    public void OnTappedWeaponSlot(int slotIndex) => TappedWeaponSlot(slotIndex);

    public void OnLongTappedWeaponThumbnail(int slotIndex) => LongTappedWeaponSlot(slotIndex);

    public void TappedWeaponSlot(int slotIndex) => ChangeDeckType(DeckType.WeaponEdit);

    public void LongTappedWeaponSlot(int slotIndex)
    {
        // An index past the list, an empty place and a weapon without a picture all fail this test
        // and lead to the weapon page.
        if (_deckTopDelegate.GetCurrentCharacterData()?.AllWeaponsIncludesEmpty.GetSafeValue(slotIndex) is { AssetId.Length: > 0 } weapon)
            _deckTopDelegate.ShowDetailPopup(weapon);
        else
            ChangeDeckType(DeckType.WeaponEdit);
    }

    // ---- copying

    public void SetupCopyButton()
    {
        // PasteDeck itself keeps the index, so one deck can be pasted into several until this
        // method forgets it.
        _copyDeckIndex = NOTHING_COPIED;
        _copyButton.SetLabel(I18nHelper.Get("COPY")).SetType(MiniSubButton.ButtonType.GRAY);
    }

    void CopyOrPaste()
    {
        if (_copyDeckIndex == NOTHING_COPIED)
            CopyDeck();
        else
            PasteDeck();
    }

    public void CopyDeck()
    {
        _copyDeckIndex = _deckTopDelegate.GetCurrentDeckIndex();
        // The badge starts a fifth too large and shrinks to its size while it fades in, then rests
        // and fades out: 0.25 + 0.75 + 0.25 = 1.25 seconds in all.
        _copyResult.SetScale(1.2f, 1.2f);
        new Sequence()
            .Then(_copyResult.FadeTo(1, BADGE_FADE))
            .With(_copyResult.ScaleTo(1, BADGE_FADE))
            .Pause(BADGE_REST)
            .Then(_copyResult.FadeTo(0, BADGE_FADE))
            .For(_copyResult);
        _copyButton.SetLabel(I18nHelper.Get("PARTY_OVERWRITE")).SetType(MiniSubButton.ButtonType.ORANGE);
    }

    public void PasteDeck()
    {
        // The method is public, so it may be called without CopyDeck before it; -1 must not reach
        // the delegate.
        if (_copyDeckIndex != NOTHING_COPIED)
            _deckTopDelegate.CopyDeck(_copyDeckIndex);
    }
}
