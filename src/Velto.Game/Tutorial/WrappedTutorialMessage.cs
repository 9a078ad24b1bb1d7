namespace Velto;

/// <summary>A balloon of the tutorial's battle, and the moment for which it was shown.</summary>
public sealed class WrappedTutorialMessage(
    TutorialMessage message,
    TutorialProgress tutorialProgress,
    int waveCount,
    TutorialInGameDefine.TutorialBalloonCategory category,
    int index
) : IDisposable
{
    TutorialMessage? _tutorialMessage = message;

    public TutorialProgress TutorialProgress => tutorialProgress;
    public int WaveCount => waveCount;
    public TutorialInGameDefine.TutorialBalloonCategory Category => category;
    public int Index => index;

    public bool IsAlive() => _tutorialMessage != null;

    public void Dispose()
    {
        _tutorialMessage.Live?.Dispose();
        _tutorialMessage = null;
    }
}
