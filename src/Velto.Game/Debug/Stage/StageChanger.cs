namespace Velto.Tools;

/// <summary>Shows the battles' stages one after the other.</summary>
public class StageChanger : Component
{
    const float RETRY_SECONDS = 5;

    [Scene]
    Label _text;

    [Scene]
    SceneObject _ui;

    [Scene]
    InGameCheckCameraMenu _cameraMenu;

    [Scene]
    VeltoButtonBase _nextButton,
        _prevButton;

    /// <summary>Seconds that each stage stays while they change by themselves.</summary>
    public float stageInterval = 180;

    SceneObject _container = null!;
    TextAsset? _stageText;
    StageController _stageController = null!;
    string[] _stages = [];
    int _stageNo;
    bool _isInit;

    /// <param name="stageText">One stage on each line.</param>
    internal void Connect(InGameCheckWorldRoot world, TextAsset? stageText)
    {
        _container = world.StageContainer;
        _stageText = stageText;
        _cameraMenu.Connect(world);
    }

    protected override void OnWake()
    {
        _nextButton.OnClickHandler = Next;
        _prevButton.OnClickHandler = Prev;
    }

    protected override void OnEnabled() => _cameraMenu.Object.Active = true;

    protected override void OnDisabled() => _cameraMenu.Object.Active = false;

    protected override void OnFirstFrame()
    {
        _stages = _stageText?.Text.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries) ?? [];
        _stageController = Object.GetOrAttach<StageController>();
        LoadStage();
        _isInit = true;
    }

    public void LoadStage()
    {
        var id = _stages.GetSafeValue(_stageNo);
        _text.Text = id ?? "";
        _stageController.StartLoad(id, _container, null);
    }

    public void Next()
    {
        _stageNo = _stageNo >= _stages.Length - 1 ? 0 : _stageNo + 1;
        LoadStage();
    }

    public void Prev()
    {
        _stageNo = _stageNo <= 0 ? _stages.Length - 1 : _stageNo - 1;
        LoadStage();
    }

    /// <summary>From now on they change by themselves.</summary>
    public void StartAuto()
    {
        if (!_isInit)
        {
            CheckTimer.Once(this, RETRY_SECONDS, StartAuto);
            return;
        }
        CheckTimer.Every(this, stageInterval, stageInterval, ExecuteAutoStage);
        _ui.Active = false;
    }

    public void ExecuteAutoStage() => Next();

    public void ShowUI() => SetActiveUI(true);

    public void HideUI() => SetActiveUI(false);

    void SetActiveUI(bool isActive)
    {
        _ui.Active = isActive;
        if (Object.Active)
            _cameraMenu.Object.Active = isActive;
    }
}
