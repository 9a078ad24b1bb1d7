namespace Velto;

/// <summary>The chat's button, and the panel of stamps and phrases that it slides out. Also shows the stamps that arrive.</summary>
public class InGameChat : InGameViewModuleBase
{
    public const int PHRASE_COUNT = 5;
    const int STAMP_COUNT = 4;

    // In seconds.
    const float ButtonSlide = 0.1f,
        ListSlide = 0.18f,
        StampStay = 1;
    const float _showBtnX = 0,
        _hideBtnX = -210,
        HiddenListX = -780,
        LowListY = 388,
        HighListY = 1617;

    [Scene]
    InGameChatButton _chatButton;

    [Scene(STAMP_COUNT)]
    InGameStampButton[] _stampBtnList;

    [Scene(PHRASE_COUNT)]
    InGamePhraseButton[] _phraseList;

    [Scene]
    SceneObject _stamps,
        _phrases;

    [Scene]
    InGameStampCache _stampCache;

    [Scene]
    Animator _animator;

    [Scene]
    GestureButtonBase _viewButton;
    bool _isShowedStampList;
    bool _isShowedPhraseList;
    bool _isClosable = true;
    bool _isButtonWanted;
    float _interval = InGameDefine.CHAT_INTERVAL;
    Routine? _chatExecutable;

    public event Action<string>? sendStamp;
    public event Action<string>? sendPhrase;

    bool IsOpen => _isShowedStampList || _isShowedPhraseList;

    protected override void OnWake()
    {
        _chatButton.onClickAction += ShowHideStampList;
        _viewButton.onClickAction += OnTapBeside;
        foreach (var button in _stampBtnList)
            button.onClickAction += () => SendStamp(button);
        foreach (var button in _phraseList)
            button.onClickAction += () => SendPhrase(button);
        _animator.Name("open", () => Bring(_stamps));
        _animator.Name("change", () => Bring(_stamps));
        _animator.Name("open2", () => Bring(_phrases));
        _animator.Name("close", () => Bring(null));
        _animator.Name("close2", () => Bring(null));
    }

    // ---- the button

    public void Init()
    {
        _isButtonWanted = false;
        _chatButton.CachedTr.SetAnchoredPosX(_hideBtnX);
    }

    public void Show()
    {
        _isButtonWanted = true;
        if (_chatButton.IsEnable)
            SlideButton(_showBtnX);
    }

    // Also when the line has broken meanwhile, or it would stay over the result.
    public void Hide()
    {
        _isButtonWanted = false;
        SlideButton(_hideBtnX);
    }

    public void IsEnableChanged(bool isEnable)
    {
        _chatButton.SetEnabled(isEnable);
        if (!isEnable)
        {
            Array.ForEach(_stampBtnList, static button => button.HideIndicator());
            Close(force: true); // what is sent now would be lost without a word
        }
        // The line may open in the middle of a wave.
        else if (_isButtonWanted)
            Show();
    }

    void SlideButton(float x)
    {
        Tween.Stop(_chatButton.CachedTr);
        _chatButton.CachedTr.MoveXTo(x, ButtonSlide, Ease.OutQuad);
    }

    // ---- the panel

    public void ShowHideStampList()
    {
        if (_chatButton.IsEnable)
            Open(_isClosable);
    }

    /// <summary>Goes from stamps to phrases, and from there closes or, if it can't be closed, back to stamps.</summary>
    public void Open(bool isClosable)
    {
        var isPinned = _isClosable && !isClosable && IsOpen;
        _isClosable = isClosable;
        CatchTapsBeside();
        if (!_chatButton.IsEnable || isPinned)
            return;
        if (_isShowedStampList)
            OpenPhraseList();
        else if (_isShowedPhraseList && isClosable)
            Close(force: false);
        else
            OpenstampList();
    }

    public void OpenstampList() => Play(_isShowedPhraseList ? "change" : "open", stamps: true, phrases: false);

    public void OpenPhraseList() => Play("open2", stamps: false, phrases: true);

    // The page of victory asks for a tap while it has these lists open.
    void OnTapBeside()
    {
        Close(force: false);
        InGameView.UI.PassTapToWin();
    }

    public void Close(bool force)
    {
        if (!_isClosable && !force)
            return;
        _isClosable = true;
        if (IsOpen)
            Play(_isShowedStampList ? "close2" : "close", stamps: false, phrases: false);
    }

    void Play(string state, bool stamps, bool phrases)
    {
        _isShowedStampList = stamps;
        _isShowedPhraseList = phrases;
        CatchTapsBeside();
        _animator.Play(state);
    }

    // Pinned between two waves, it must leave the menu and auto play within reach.
    void CatchTapsBeside() => _viewButton.Object.Active = IsOpen && _isClosable;

    // When a wave is won the lists come unasked. Whoever still taps where the big button was must not send anything.
    Tween Bring(SceneObject? list)
    {
        list?.Offset = list.Offset with { Y = InGameView.Data.BattleState == BattleState.WAVE_BATTLE ? LowListY : HighListY };
        return new Sequence().At(0, Slide(_stamps, list == _stamps)).At(0, Slide(_phrases, list == _phrases));
    }

    static Tween Slide(SceneObject list, bool isShown)
    {
        list.Touchable = isShown;
        return new Sequence()
            .At(0, list.MoveXTo(isShown ? 0 : HiddenListX, ListSlide, Ease.OutCubic))
            .At(0, list.FadeTo(isShown ? 1 : 0, ListSlide));
    }

    /// <param name="onComplete">Also for one that finds no button: the chat doesn't open before.</param>
    public void SetupStampButton(string stampId, Action onComplete)
    {
        if (Array.Find(_stampBtnList, static button => button.StampId is null) is not { } free)
        {
            Log.Error("InGameStampButton is Null : StampId = " + stampId);
            onComplete();
            return;
        }
        free.StampId = stampId;
        _stampCache.Load(
            stampId,
            () =>
            {
                onComplete();
                free.OnThumbLoaded(_stampCache.SafeTryGetValue(stampId, out var info) ? info : null);
            }
        );
    }

    public void SetupPhraseButton(string[] phraseList)
    {
        for (var i = 0; i < _phraseList.Length; i++)
            _phraseList[i].SetText(phraseList.GetSafeValue(i) ?? "");
        foreach (var phrase in phraseList.Skip(_phraseList.Length))
            Log.Error("InGamePhraseButton is NULL : phrase = " + phrase);
    }

    // ---- sending

    public void SendStamp(InGameStampButton stampBtn) => Send(stampBtn, sendStamp, stampBtn.StampId);

    public void SendPhrase(InGamePhraseButton phraseBtn) => Send(phraseBtn, sendPhrase, phraseBtn.Text);

    public void RequestSendStamp(string stampId) => sendStamp?.Invoke(stampId);

    void Send(InGameChatItemButton button, Action<string>? send, string? what)
    {
        if (!button.IsEnable() || string.IsNullOrEmpty(what))
            return;
        // Counted from now, and once more from its return: a message that is lost never returns.
        _interval = 0;
        _chatExecutable ??= Run(CoolDown());
        send?.Invoke(what);
        Close(force: false);
    }

    async Routine CoolDown()
    {
        SetItemsInteractable(false);
        for (; _interval < InGameDefine.CHAT_INTERVAL; _interval += Clock.Delta)
            await Wait.Frame;
        SetItemsInteractable(true);
        _chatExecutable = null;
    }

    void SetItemsInteractable(bool interactable)
    {
        foreach (var button in _stampBtnList.Concat<InGameChatItemButton>(_phraseList))
            button.SetUsable(interactable);
    }

    // ---- receiving. During the fight the players' panels show the phrases.

    public void ShowStampOnUser(ChatMessageData data)
    {
        if (InGameView.World.GetPlayerUser(data.UserId).Live is not { ActiveCharacter: not null } sender)
            return;
        _interval = 0;
        var isResult = InGameView.Data.BattleState == BattleState.QUEST_RESULT;
        if (_stampCache.SafeTryGetValue(data.StampId, out var stamp))
        {
            if (isResult)
                InGameView.UI.ShowResultStamp(stamp, sender.UserName);
            sender.ShowStamp(stamp, StampStay);
            HudSounds.Play(SEAudioDefine.INGAME_STAMP);
        }
        else if (isResult && data is { StampId: "", Message.Length: > 0 })
            InGameView.UI.ShowResultPhrase(data.UserId, data.Message);
    }
}
