namespace Velto;

/// <summary>One player's line under the banner of victory.</summary>
public class MvpTicker : Component
{
    const float START_X = 503;

    [Scene]
    Label _nameText,
        _scoreText,
        _label;

    [Scene]
    SceneObject _rootTr;

    [Scene]
    Image _plate;

    [Scene]
    InGameResultChatMessage _chatMessage;
    bool _isMvp;

    public string? UserId { get; set; }

    protected override void OnWake() => Hide();

    public void Show(string name, long score, float delay, bool isMvp)
    {
        _isMvp = isMvp;
        _rootTr.SetAnchoredPosX(START_X);
        _rootTr.Active = true;
        _nameText.Text = name;
        _scoreText.Text = $"{score:N0}";
        _plate.Sprite = Sprite.Named(isMvp ? "win_ticker_best" : "win_ticker");
        _label.Object.Active = isMvp;
        Tween.Stop(_rootTr);
        _rootTr.MoveTo(Vector2.Zero, 0.3f, Ease.OutExpo).Delay(delay);
        if (isMvp)
            _label.Object.PlayHudEffect(EffectDefine.EF_DROP_02, scale: 15);
    }

    public void Hide() => _rootTr.Active = false;

    public void ShowChatPhrase(string message) => _chatMessage.Show(message, _isMvp);
}
