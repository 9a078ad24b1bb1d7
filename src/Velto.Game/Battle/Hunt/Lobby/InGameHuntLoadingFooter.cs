namespace Velto;

/// <summary>How far this player's battle has loaded.</summary>
public class InGameHuntLoadingFooter : Component
{
    [Scene]
    Label _message;

    [Scene]
    LoadingGauge _gauge;

    protected override void OnEnabled() => _message.FadeTo(0.6f, 0.3f, Ease.OutSine).Repeat(back: true);

    protected override void OnDisabled() => Tween.Stop(_message);

    public void UpdateMessage(string? message) => _message.Text = message ?? "";

    public void UpdateGauge(float progress) => _gauge.UpdateGauge(progress);
}
