namespace Velto;

/// <summary>What stays around the result pages: title, band and the button that leaves the battle.</summary>
public class ResultCommonUI : Component
{
    const float TITLE_DURATION = 0.45f,
        LABEL_HEIGHT = 100,
        LABEL_DURATION = 0.2f,
        LEAVE_DURATION = 0.6f;
    static readonly Vector2 TitleOutOfSight = new(-545, 0);

    [Scene]
    SceneObject _titleRoot,
        _windowLabelBg,
        _questButtonCanvasGroup;

    [Scene]
    Label _titleText,
        _windowLabelText;

    [Scene]
    MainButton _questListButton;
    Routine? _windowLabelRoutine;
    bool _isShowed;
    Action? _onExecuteBattleResultComplete;

    protected override void OnWake()
    {
        _titleRoot.Offset = TitleOutOfSight;
        _windowLabelBg.SetHeight(0);
        _questButtonCanvasGroup.Alpha = 0;
        _questListButton.Object.Active = false;
        Object.Active = false;
    }

    public void UpdateTitle(string title)
    {
        if (_titleRoot.Offset.Length() < 0.00001f)
            _titleRoot.MoveTo(TitleOutOfSight, TITLE_DURATION, Ease.OutQuart).OnDone(() => InsertTitle(title));
        else
            InsertTitle(title);
    }

    public void InsertTitle(string title)
    {
        _titleText.Text = title;
        Tween.Stop(_titleRoot);
        _titleRoot.MoveTo(Vector2.Zero, TITLE_DURATION, Ease.OutQuart);
    }

    public void UpdateLabel(string text)
    {
        _windowLabelRoutine?.Stop();
        Tween.Stop(_windowLabelBg);
        _windowLabelRoutine = Run(_UpdateLabel(text));
    }

    async Routine _UpdateLabel(string text)
    {
        if (_isShowed)
        {
            await OpenLabel(0);
            await Wait.Seconds(0.1f);
        }
        _isShowed = true;
        _windowLabelText.Text = text;
        await OpenLabel(LABEL_HEIGHT);
    }

    Tween OpenLabel(float height) => _windowLabelBg.SizeTo(_windowLabelBg.Size with { Y = height }, LABEL_DURATION, Ease.OutQuart);

    public void SetupQuestListButton(Action? onExecuteBattleResultComplete, Action onQuestListButtonTapped)
    {
        _onExecuteBattleResultComplete = onExecuteBattleResultComplete;
        _questListButton.OnClickHandler = () =>
        {
            // A second tap would end the result twice.
            _questButtonCanvasGroup.Touchable = false;
            onQuestListButtonTapped();
            onCompleteQuestResult();
        };
    }

    public void onCompleteQuestResult() =>
        InGameView.UI.OverlayScreenFromTo(new(0, 0, 0, 0), Color.Black, LEAVE_DURATION, () => _onExecuteBattleResultComplete?.Invoke());

    public void ActivateQuestListButton()
    {
        _questListButton.Object.Active = true;
        _questButtonCanvasGroup.FadeTo(1, 0.2f, Ease.OutSine);
    }

    public void SetIsTutorial() => _questListButton.SetLabel(I18nHelper.Get("TUTORIAL_RESULT_EXIT"));
}
