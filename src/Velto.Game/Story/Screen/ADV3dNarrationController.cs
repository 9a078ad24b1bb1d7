namespace Velto;

/// <summary>Lines in the middle of the screen, which rise into place one after the other and fade together.</summary>
public class ADV3dNarrationController : Component
{
    const float OFFSET_Y = 85,
        DELEY_INTERVAL = 0.3f,
        DURATION = 0.5f,
        MOVE_TEXT_Y = 30;

    static ADV3dUIManager UI => ADV3dUIManager.Instance;

    [Scene]
    Template<Label> _narrationTextTemplate;
    readonly List<Tween> _tweenList = [];
    readonly List<Label> _textList = [];
    SceneObject? _narrationContainer;
    Routine? _checkTweenCompleteRoutine;
    int _hideId = -1;

    bool IsAppearing => _checkTweenCompleteRoutine is { IsEnded: false };

    public void Show(string[]? list, Action? onShowAll)
    {
        if (list is not [_, ..])
        {
            Log.Error(ADV3dLogUtil.Invalid("ナレーションのリストが空です"));
            onShowAll?.Invoke();
            return;
        }
        if (IsAppearing)
            return;
        Clear();
        UI.BeginCaption();
        _narrationContainer = new("NarrationContainer", Object);
        for (var i = 0; i < list.Length; i++)
            AddLine(list[i], y: (list.Length / 2 - i) * OFFSET_Y, delay: i * DELEY_INTERVAL);
        _checkTweenCompleteRoutine = Run(CheckTweenComplete(onShowAll));
    }

    void AddLine(string text, float y, float delay)
    {
        var line = _narrationTextTemplate.Create(_narrationContainer);
        line.Text = text;
        line.Color = Color.Clear;
        line.Object.Offset = new(0, y - MOVE_TEXT_Y);
        _tweenList.Add(line.ColorTo(Color.White, DURATION, Ease.OutSine).Delay(delay));
        _tweenList.Add(line.Object.MoveYTo(y, DURATION, Ease.OutSine).Delay(delay));
        _textList.Add(line);
    }

    async Routine CheckTweenComplete(Action? onShowAll)
    {
        await Wait.Until(() => !_tweenList.Exists(static tween => tween.IsRunning));
        UI.EndCaption();
        onShowAll?.Invoke();
    }

    public void ShowAll() => _tweenList.ForEach(static tween => tween.Finish());

    /// <summary>Does nothing, and doesn't call back, while lines are still coming or going.</summary>
    public void Hide(Action? onComplete)
    {
        if (IsAppearing || _hideId >= 0)
            return;
        UI.HideTapableIcon();
        if (!NarrationFollows(ADV3dCommandManager.Instance))
            UI.ActiveAutoView(false);
        foreach (var line in _textList)
            line.ColorTo(Color.Clear, DURATION, Ease.OutSine);
        _hideId = DelayedCall.Execute(
            _textList.Count > 0 ? DURATION : 0,
            () =>
            {
                Clear();
                _hideId = -1;
                onComplete?.Invoke();
            },
            this
        );
    }

    static bool NarrationFollows(ADV3dCommandManager commands) =>
        commands.DtoVer == DtoVer.VER_0
            ? commands.HaveTargetCommandInNextStep(ADV3dDefine.CommandType.NARRATION)
            : commands.HaveTargetCommandInNextStep(Command3dType.NARRATION);

    void Clear()
    {
        _narrationContainer.Live?.Destroy();
        _textList.Clear();
        _tweenList.Clear();
    }
}
