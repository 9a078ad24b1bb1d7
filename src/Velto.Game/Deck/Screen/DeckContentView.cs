namespace Velto;

/// <summary>Builds the page of the deck screen that is wanted, slides between the top and the others, and stands between them and the screen.</summary>
/// <remarks>What it only passes on: DeckContentView.Delegates.cs.</remarks>
public partial class DeckContentView : Component, IDeckEditDelegate, IDeckTopDelegate
{
    [Scene]
    Image _backGroundRawImage;

    [Scene]
    Sprite _backGroundBaseTextrue;

    [Scene]
    RoutingSlider _routingSlider;

    [Scene]
    SceneObject _deckTopContainer,
        _deckEditContainer;

    [Scene]
    Template<DeckTopView> _deckTopTemplate;

    [Scene]
    Template<DeckEditView> _deckEditTemplate;

    IDeckDelegate _deckDelegate = null!;
    DeckTopView? _deckTopView;
    DeckEditView? _deckEditView;
    Texture? _backgroundTexture;
    bool _isSliding;

    protected override void OnWake() => SetupBackGroundTexture(DeckType.Top);

    protected override void OnDestroyed() => _backgroundTexture?.Destroy();

    public void BindInit(IDeckDelegate deckDelegate) => _deckDelegate = deckDelegate;

    public async Routine OnLoadContentViewInit()
    {
        var type = GetDeckType();
        await NextContentLoad(type);
        var isTop = type == DeckType.Top;
        var hidden = isTop ? _deckEditContainer : _deckTopContainer;
        hidden.Active = false;
        hidden.SetPositionX(isTop ? VeltoConfig.SCREEN_BASE_WIDTH : -VeltoConfig.SCREEN_BASE_WIDTH);
    }

    SceneObject ContainerOf(DeckType type) => type == DeckType.Top ? _deckTopContainer : _deckEditContainer;

    Routine NextContentLoad(DeckType nextDeckType)
    {
        _deckDelegate.SetupContentData(nextDeckType);
        ContainerOf(nextDeckType).Active = true;
        if (nextDeckType == DeckType.Top)
        {
            _deckTopView = _deckTopTemplate.Create(_deckTopContainer);
            _deckTopView.BindInit(this);
            return _deckTopView.OnLoadContentViewInit();
        }
        _deckEditView = _deckEditTemplate.Create(_deckEditContainer);
        _deckEditView.BindInit(this);
        return _deckEditView.OnLoadContentViewInit();
    }

    public Routine NextContentLoadedAfter(DeckType nextDeckType) =>
        (nextDeckType == DeckType.Top ? _deckTopView.Live?.OnStartContentViewInit() : _deckEditView.Live?.OnStartContentViewInit(0))
        ?? Routine.Done;

    // ---- from page to page

    public void Back()
    {
        if (GetDeckType() != DeckType.Top)
            OnSlideContent(DeckType.Top, false, null);
    }

    /// <summary>The way to the top leads through the screen, which saves first.</summary>
    public void OnSlideContent(DeckType nextDeckType, bool leftMove, Action? afterAction)
    {
        if (nextDeckType == DeckType.Top)
            _deckDelegate.OnSlideContent(nextDeckType, leftMove, afterAction);
        else
            SlideContent(nextDeckType, leftMove, afterAction);
    }

    /// <param name="leftMove">The old page leaves to the left.</param>
    public void SlideContent(DeckType nextDeckType, bool leftMove, Action? afterAction)
    {
        if (_deckDelegate is not null && !_isSliding && ContainerOf(nextDeckType) != ContainerOf(GetDeckType()))
            Run(Slide(nextDeckType, leftMove, afterAction));
    }

    async Routine Slide(DeckType next, bool leftMove, Action? afterAction)
    {
        _isSliding = true;
        ContentBlockView.Instance?.ExecuteBlock();
        var current = GetDeckType();
        await NextContentLoad(next);
        await HideContent(current);
        await _routingSlider.ChangeSlideContent(ContainerOf(current), ContainerOf(next), leftMove, null);
        SetupBackGroundTexture(next);
        NowContentUnLoad(current);
        SetDeckType(next);
        await NextContentLoadedAfter(next);
        _isSliding = false;
        afterAction?.Invoke();
        ContentBlockView.Instance?.ExecuteUnBlock();
    }

    Routine HideContent(DeckType type) =>
        (type == DeckType.Top ? _deckTopView.Live?.HideContentView() : _deckEditView.Live?.HideContentView()) ?? Routine.Done;

    void NowContentUnLoad(DeckType nowDeckType)
    {
        ContainerOf(nowDeckType).DestroyChildren();
        if (nowDeckType == DeckType.Top)
            _deckTopView = null;
        else
            _deckEditView = null;
    }

    void SetupBackGroundTexture(DeckType targetDeckType)
    {
        if (targetDeckType == DeckType.Top)
            _backGroundRawImage.Sprite = _backGroundBaseTextrue;
        else if (_backgroundTexture.Live is { } blurred)
            _backGroundRawImage.Sprite = blurred;
        else
            _deckDelegate.CreateBgTexture(texture => _backGroundRawImage.Sprite = _backgroundTexture = texture);
    }

    // ---- news for the page that is shown

    public void TopUpdateDeck()
    {
        if (_deckTopView.Live is { } top)
            top.Run(top.LoadData());
    }

    public void TopUpdateCharacter() => _deckTopView.Live?.UpdateCharacterStatus();

    public void EditUpdateCharacterSlotChanged() => _deckEditView.Live?.UpdateCharacterSlotChanged();

    public void EditUpdateCharacterSlotIndexChanged() => _deckEditView.Live?.UpdateCharacterSlotIndexChanged();

    public void EditUpdateCharacterListChanged() => _deckEditView.Live?.UpdateCharacterListChanged();

    public void EditUpdateWeaponSlotChanged() => _deckEditView.Live?.UpdateWeaponSlotChanged();

    public void EditUpdateWeaponListChanged() => _deckEditView.Live?.UpdateWeaponListChanged();

    public void EditUpdateSkillChanged() => _deckEditView.Live?.UpdateSkillChanged();

    public void EditUpdateSkillSlotChanged() => _deckEditView.Live?.UpdateSkillSlotChanged();

    public bool IsEnableCharacterSwitch() => _deckEditView.Live?.IsEnableCharacterSwitch() ?? false;
}
