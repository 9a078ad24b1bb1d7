namespace Velto;

/// <summary>A stamp over a figure of the lobby.</summary>
public class GuildCharacterStamp : GuildCharacterBalloon
{
    const float STAY_DURATION = 2;

    [Scene]
    VeltoRawImage _stamp;

    protected override float DurationEnd => 0.15f;

    public void SetStamp(string stampId) => _stamp.UpdateStamp(stampId);

    /// <inheritdoc cref="GuildCharacterBalloon.Pop"/>
    public void Show(bool loop, Action? onComplete) => Pop(STAY_DURATION, loop, onComplete);
}
