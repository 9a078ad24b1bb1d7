namespace Velto.Tools;

/// <summary>A scene for developers that shows the people, beasts and stages of battles, with a camera that goes everywhere.</summary>
/// <remarks>It reads the game's tables but calls nobody. The battle's own view stands behind it unseen: fighters can't do without.</remarks>
public class InGameCheckTool : SceneRoot
{
    [Scene]
    InGameCheckWorldRoot _worldRoot;

    [Scene]
    InGameCheckGesture _gesture;

    [Scene]
    InGameSimpleCharaCheck _charaCheck;

    [Scene]
    StageChanger _stageCheck;

    [Scene]
    SceneObject _navi;

    [Scene]
    VeltoButtonBase _autoButton,
        _peopleButton,
        _stagesButton,
        _uiButton,
        _titleButton,
        _infoButton,
        _colorButton;

    [Scene]
    Image _titleImg,
        _img;

    [Scene]
    Label _text;

    [Scene]
    ColorPanel _colorPanel;

    [Scene]
    InGameCheckErrorMessageManager _errors;

    readonly Engine _engine = Engine.Current;
    bool _isShowUI = true;

    protected override void OnWake()
    {
        InGameView.UI.Object.Active = false;
        InGameView.World.GetWorldCamera()!.Object.Active = false;
        _worldRoot.Connect(_gesture);
        _charaCheck.Connect(_worldRoot);
        _stageCheck.Connect(_worldRoot, Packaged.Load<TextAsset>("Debug/stages"));
        _colorPanel.Connect(_worldRoot.Camera);
        _colorPanel.Object.Active = false;

        // Buttons and tools find each other by the name of the mode.
        _charaCheck.Object.Name = _peopleButton.Object.Name = $"{CheckMode.SIMPLE_CHARA_CHECK}";
        _stageCheck.Object.Name = _stagesButton.Object.Name = $"{CheckMode.STAGE_CHECK}";
        var modes = Object.Add(new InGameCheckModeChanger { checkGoArray = [_charaCheck.Object, _stageCheck.Object] });
        _peopleButton.OnClickHandler = () => modes.Show(_peopleButton.Object);
        _stagesButton.OnClickHandler = () => modes.Show(_stagesButton.Object);

        _autoButton.OnClickHandler = StartAuto;
        _uiButton.OnClickHandler = ToggleVisibleUI;
        _titleButton.OnClickHandler = SetActiveTitle;
        _infoButton.OnClickHandler = SetActiveCharaInfo;
        _colorButton.OnClickHandler = SetActiveColorPanel;
        Log.Written += OnLogWritten;
    }

    protected override void OnDestroyed() => Log.Written -= OnLogWritten;

    // Some errors come from other threads.
    void OnLogWritten(LogLevel level, string text)
    {
        if (level == LogLevel.Error)
            _engine.Post(() => _errors.Live?.ShowError(text));
    }

    void StartAuto()
    {
        if (_charaCheck.Object.Active)
            _charaCheck.StartAuto();
        if (_stageCheck.Object.Active)
            _stageCheck.StartAuto();
    }

    public void ToggleVisibleUI()
    {
        if (_isShowUI)
            HideUI();
        else
            ShowUI();
        _isShowUI = !_isShowUI;
    }

    public void ShowUI()
    {
        _charaCheck.ShowUI();
        _stageCheck.ShowUI();
        _autoButton.Object.Active = _navi.Active = true;
    }

    public void HideUI()
    {
        _charaCheck.HideUI();
        _stageCheck.HideUI();
        _autoButton.Object.Active = _navi.Active = false;
    }

    public void SetActiveTitle() => _titleImg.Enabled = !_titleImg.Enabled;

    public void SetActiveCharaInfo() => _img.Enabled = _text.Enabled = !_text.Enabled;

    public void SetActiveColorPanel() => _colorPanel.Object.Active = !_colorPanel.Object.Active;
}
