namespace Velto;

/// <summary>The bar at the top of the menus: who the player is and what he has. Numbers run to their new value.</summary>
public class HeaderView : HeaderViewBase
{
    const float HIDDEN_Y = 250,
        SLIDE_SECONDS = 0.25f,
        COUNT_SECONDS = 0.2f;

    // The ring is open below: it begins and ends there.
    const float EMPTY_METER = 0.12f,
        METER_LENGTH = 0.76f;

    [Scene]
    Image _expMeter;

    [Scene]
    Image _rankDigit100image,
        _rankDigit10image,
        _rankDigit1image;

    [Scene]
    List<Sprite> _rankNumList;

    [Scene]
    Label _userNameTxt,
        _goldTxt,
        _stoneTxt,
        _currentStaminaTxt,
        _maxStaminaTxt,
        _staminRecoverTimeTxt;

    [Scene]
    SlicedGauge _staminaGauge;

    [Scene]
    VeltoButtonBase _menuButton,
        _shopButton,
        _remaingExpButton;

    [Scene]
    SceneObject _remaingExp;

    [Scene]
    Label _remaingExpText;

    [Scene]
    SceneObject _exchangeableNotiAnchor;
    NotiCircle? _exchangeableNoti;

    int _currentExpCount,
        _maxExpCount,
        _rankCount,
        _goleCount,
        _stoneCount,
        _currentStaminaCount,
        _maxStaminaCount;
    float _expMeterRatio;

    public int RankCount
    {
        get => _rankCount;
        set
        {
            _rankCount = value;
            UpdateRankNumber(value);
        }
    }
    public float ExpMeterRatio
    {
        get => _expMeterRatio;
        set => _expMeter.Fill = _expMeterRatio = value;
    }
    public int GoldCount
    {
        get => _goleCount;
        set
        {
            _goleCount = value;
            _goldTxt.Text = $"{value:#,0}";
        }
    }
    public int StoneCount
    {
        get => _stoneCount;
        set
        {
            _stoneCount = value;
            _stoneTxt.Text = $"{value:#,0}";
        }
    }
    public int CurrentStaminaCount
    {
        get => _currentStaminaCount;
        set
        {
            _currentStaminaCount = value;
            UpdateStamina();
        }
    }
    public int MaxStaminaCount
    {
        get => _maxStaminaCount;
        set
        {
            _maxStaminaCount = value;
            UpdateStamina();
        }
    }

    protected override void OnWake()
    {
        _menuButton.OnClickHandler = ExecuteShowMenu;
        _shopButton.OnClickHandler = ExecuteShowShop;
        _remaingExp.Active = false;
        _remaingExpButton.OnPointerDownHandler = () => _remaingExp.Active = true;
        _remaingExpButton.OnPointerUpHandler = () => _remaingExp.Active = false;
        if (DebugTools.IsOn)
            Object.AddChild<DebugCorner>();
    }

    protected override void GoldCountChanged(int value) => Count("gold", _goleCount, value, shown => GoldCount = shown);

    protected override void StoneCountChanged(int value) => Count("stone", _stoneCount, value, shown => StoneCount = shown);

    protected override void RankCountChanged(int value) => Count("rank", _rankCount, value, shown => RankCount = shown);

    protected override void CurrentStaminaChanged(int value) =>
        Count("stamina", _currentStaminaCount, value, shown => CurrentStaminaCount = shown);

    protected override void MaxStaminaChanged(int value) =>
        Count("most stamina", _maxStaminaCount, value, shown => MaxStaminaCount = shown);

    protected override void CurrentExpCountChanged(int value)
    {
        _currentExpCount = value;
        ExpChanged();
    }

    protected override void MaxExpCountChanged(int value)
    {
        _maxExpCount = value;
        ExpChanged();
    }

    void ExpChanged()
    {
        var isHighest = _maxExpCount < 1;
        _remaingExpText.Text = isHighest
            ? I18nHelper.Get("HEADER_HIGHEST_RANK")
            : I18nHelper.Get("HEADER_REMAINING_EXP", _maxExpCount - _currentExpCount);
        var part = isHighest ? 1 : (float)_currentExpCount / _maxExpCount;
        Change("exp", _expMeterRatio, EMPTY_METER + METER_LENGTH * part, ratio => ExpMeterRatio = ratio);
    }

    protected override void UserNameChanged(string? value) => _userNameTxt.Text = value ?? "";

    protected override void StaminaTimeChanged(string? value) => _staminRecoverTimeTxt.Text = value ?? "";

    protected override void IsHideChanged(bool value)
    {
        Tween.Stop(Object);
        Object.MoveYTo(value ? HIDDEN_Y : 0, SLIDE_SECONDS);
    }

    protected override void IsExchangeableChanged(bool value)
    {
        if (_exchangeableNoti == null)
        {
            _exchangeableNoti = _exchangeableNotiAnchor.AddChild<NotiCircle>();
            _exchangeableNoti.SetNotiText("!", NotiCircle.NotiSize.SIZE_38);
        }
        _exchangeableNoti.Object.Active = value;
    }

    void UpdateRankNumber(int rank)
    {
        Show(_rankDigit100image, rank / 100, rank > 99);
        Show(_rankDigit10image, rank / 10, rank > 9);
        Show(_rankDigit1image, rank, true);

        void Show(Image image, int digit, bool isShown)
        {
            image.Object.Active = isShown;
            if (isShown)
                image.Sprite = _rankNumList[digit % 10];
        }
    }

    void UpdateStamina()
    {
        _currentStaminaTxt.Text = $"{_currentStaminaCount}";
        _maxStaminaTxt.Text = $"/ {_maxStaminaCount}";
        _currentStaminaTxt.Color =
            _maxStaminaCount >= 1 && _currentStaminaCount > _maxStaminaCount ? VeltoConfig.ATTENTION_ORANGE_TEXT_COLOR : Color.White;
        _staminaGauge.Progress = _maxStaminaCount < 1 ? 0 : (float)_currentStaminaCount / _maxStaminaCount;
    }

    void Count(string what, int from, int to, Action<int> show) => Change(what, 0, 1, share => show(Tween.Between(from, to, share)));

    // A new value takes over from the one still running.
    void Change(string what, float from, float to, Action<float> show)
    {
        Tween.Stop((this, what));
        Tween.Value(from, to, COUNT_SECONDS, show, Ease.Linear).Tag((this, what));
    }
}
