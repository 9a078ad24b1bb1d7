namespace Velto;

/// <summary>The player's score in a hunt, and over it what his last deeds have brought.</summary>
public class InGameHuntMyScore : InGameViewModuleBase
{
    const float HIDDEN_X = 450,
        SHOWN_X = -36,
        SLIDE_DURATION = 0.3f,
        SHOW_DELAY = 0.7f,
        COUNT_DURATION = 0.2f;

    [Scene]
    Label _scoreText;

    [Scene]
    SceneObject _diffHuntScoreContainer;
    int _visibleScore,
        _originalScore;
    Tween? _scoreAnim;

    public void Init()
    {
        if (!IsRunning)
            return;
        Object.SetAnchoredPosX(HIDDEN_X);
        _visibleScore = _originalScore = 0;
    }

    public void Show() => SlideTo(SHOWN_X, SHOW_DELAY);

    public void Hide() => SlideTo(HIDDEN_X, delay: 0);

    void SlideTo(float x, float delay)
    {
        if (!IsRunning)
            return;
        Tween.Stop(Object);
        Object.MoveXTo(x, SLIDE_DURATION, Ease.OutQuart).Delay(delay);
    }

    public void OnChangeHuntScore(int score)
    {
        _scoreAnim?.Finish();
        _originalScore = score;
        _scoreAnim = Tween.Count(_visibleScore, _originalScore, COUNT_DURATION, ShowScore);
    }

    void ShowScore(int score)
    {
        _visibleScore = score;
        _scoreText.Text = $"{_visibleScore:N0}";
    }

    /// <param name="next">Called when the next deed may be shown.</param>
    public void ShowHuntDiffScore(BattleHuntDiffScore? huntDiffScore, Action? next)
    {
        if (huntDiffScore is not { diffScore: not 0 })
        {
            next?.Invoke();
            return;
        }
        // Deeds may follow faster than their texts fade; two in one place could not be read.
        foreach (var older in _diffHuntScoreContainer.Children)
            older.Active = false;
        var text = InGamePoolObjectManager.Instance.GetPoolObject<InGameHuntDiffScoreText>(_diffHuntScoreContainer);
        text.Object.Active = true;
        text.Init(huntDiffScore);
        text.Show(next);
    }
}
