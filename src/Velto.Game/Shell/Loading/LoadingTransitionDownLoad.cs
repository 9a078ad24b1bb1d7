namespace Velto;

/// <summary>The curtain over everything: what is being loaded, how far it is, and something to read and to play with meanwhile.</summary>
public class LoadingTransitionDownLoad : Component
{
    const float Fade = 0.25f;
    static readonly Color Curtain = new(0, 0.365f, 0.471f, 0);

    [Scene]
    Image _background,
        _text;

    [Scene]
    LoadingCharacter _character;

    [Scene]
    VeltoTips _tips;

    [Scene]
    VeltoButtonBase _tipsTapArea;

    [Scene]
    LoadingGauge _gauge;

    [Scene]
    Label _msgText;
    float _genericProgressRatio;
    int _tipsIndex;
    LoadingDisplayData? _data;
    List<ITipsData> _tipsList = [];
    float _duration = 8;
    Routine? _tipsRoutine,
        _transition;

    public bool IsShow { get; private set; }

    public void SetUp()
    {
        _background.Color = Curtain;
        _text.Object.Active = _tips.Object.Active = _gauge.Object.Active = _character.Object.Active = _background.Object.Active = false;
        _tipsTapArea.OnClickHandler = UpdateTips;
    }

    public void Show(LoadingDisplayData data, Action? callback)
    {
        IsShow = true;
        _data = data;
        _msgText.Text = data.MessageText ?? "";
        StartTips();
        Turn(Open(callback));
    }

    public void Hide(Action? complete)
    {
        _data = null;
        _genericProgressRatio = 0;
        if (!IsShow)
        {
            complete?.Invoke();
            return;
        }
        UpdateGauge(0);
        Turn(Close(complete));
    }

    // Whoever asks last decides; the controller answers those who waited for the other way.
    void Turn(Routine transition)
    {
        _transition?.Stop();
        Tween.Stop(_background);
        _transition = Run(transition);
    }

    async Routine Open(Action? callback)
    {
        _background.Object.Active = true;
        await _background.FadeTo(1, Fade, Ease.Linear);
        Tween.Stop(_text);
        _text.Object.Active = true;
        _text.Color = Color.White;
        _text.FadeTo(0, 0.5f, Ease.Linear).Repeat(back: true);
        _character.Object.Active = true;
        await Wait.Seconds(0.01f);
        callback?.Invoke();
    }

    async Routine Close(Action? complete)
    {
        await Wait.Seconds(0.1f);
        Tween.Stop(_text);
        _tipsRoutine?.Stop();
        _tipsList = [];
        _character.Object.Active = _text.Object.Active = _tips.Object.Active = false;
        await _background.FadeTo(0, Fade, Ease.Linear);
        _background.Object.Active = IsShow = false;
        complete?.Invoke();
    }

    protected override void OnFrame()
    {
        if (_data is null)
            return;
        if (_data.IsGenericProgress)
            UpdateGauge(_genericProgressRatio);
        else if (VeltoAssetManager.Instance.Live is { } assets)
            UpdateGauge(assets.PreDownloadProgress);
    }

    public void UpdateGenericProgress(float ratio)
    {
        if (_data is null)
            return;
        _data.IsGenericProgress = true;
        _genericProgressRatio = ratio;
    }

    public void SetProgressMessage(string? message) => _msgText.Text = message ?? "";

    /// <summary>Only what is on its way shows: neither nothing nor everything.</summary>
    void UpdateGauge(float progress)
    {
        var isOnItsWay = progress is > 0 and < 1;
        if (isOnItsWay != _msgText.Enabled)
        {
            Tween.Stop(_msgText);
            _msgText.Alpha = 1;
            if (isOnItsWay)
                _msgText.FadeTo(0.6f, 0.3f, Ease.OutSine).Repeat(back: true);
        }
        _msgText.Enabled = _gauge.Object.Active = isOnItsWay;
        _gauge.UpdateGauge(Math.Clamp(progress, 0, 1));
    }

    public void UpdateTipsData(IEnumerable<ITipsData>? tips)
    {
        if (_data is null)
            return;
        _tipsList = [];
        _data.Tips = [.. tips ?? []];
        StartTips();
    }

    void StartTips()
    {
        if (_data?.Tips is { Count: > 0 } present && present == _tipsList)
            return; // whoever reads one may finish it, however many loadings follow one another
        _tipsRoutine?.Stop();
        if (_data?.Tips is { Count: > 0 } tips)
            _tipsRoutine = Run(ShowTips(tips));
        else
            _tips.Object.Active = false;
    }

    async Routine ShowTips(List<ITipsData> tips)
    {
        _tipsList = tips;
        await Wait.Seconds(0.5f);
        _tips.Object.Active = true;
        while (true)
        {
            UpdateTips();
            await Wait.Until(() => _tips.Duration > _duration);
        }
    }

    /// <summary>The next one, unless the present one is still coming.</summary>
    public void UpdateTips()
    {
        if (_tipsList.Count == 0 || !_tips.CanTap)
            return;
        _tipsIndex = (_tipsIndex + 1) % _tipsList.Count;
        _tips.UpdateTipsData(_tipsList[_tipsIndex]);
    }
}
