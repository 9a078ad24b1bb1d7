namespace Velto.OutGame.LabyrinthMap;

/// <summary>Announces a floor that has opened, and who waits there.</summary>
public class LabyrinthMapIntro : Component
{
    const float T = 1,
        MARK_SCALE = 1.15f;

    [Scene]
    Label _labyrinthMapName,
        _questName;

    [Scene]
    Gradient _questGradient;

    [Scene]
    SceneObject _mark,
        _bg;

    [Scene]
    LabyrinthMapIntroBossImage _boss;

    [Scene]
    VeltoButtonBase _skipButton;

    bool hasBoss;
    Action? _callback;

    /// <param name="callback">Called when all is there that it needs; at once when there is nothing to announce.</param>
    public void Setup(LabyrinthMapDisplayData data, Action<bool> callback)
    {
        _mark.Alpha = 0;
        _mark.Scale = new(MARK_SCALE);
        if (data.LabyrinthMapQuestDataForIntro is not { } floor)
        {
            callback(true);
            Object.Active = false;
            return;
        }
        _labyrinthMapName.Text = data.UserLabyrinthMapData.EventScheduleData.Title;
        _questName.Text = LabyrinthMapUtils.ReplaceFloorString(floor, "LABYRINTH_MAP_FLOOR_INTRO");
        _questGradient.Enabled = floor == data.FinalMainLabyrinthMapQuestData;
        _boss.Setup(data);
        _boss.Load(isLoaded =>
        {
            hasBoss = _boss.Object.Active = isLoaded;
            callback(true);
        });
    }

    public void Show(Action callback)
    {
        _skipButton.OnClickHandler = Skip;
        _callback = callback;
        Run(Play());
    }

    async Routine Play()
    {
        _mark.FadeTo(1, T).Repeat(2, back: true);
        _mark.ScaleTo(1, T * 2, Ease.Linear);
        await Wait.Seconds(T + 0.2f);
        if (hasBoss)
        {
            _boss.Show();
            await Wait.Seconds(T + 1.5f);
            _boss.Hide();
        }
        await _bg.FadeTo(0, T);
        Skip();
    }

    /// <summary>Its end, whether it has played to it or not.</summary>
    public void Skip()
    {
        var callback = _callback;
        _callback = null;
        Object.Active = false;
        callback?.Invoke();
    }
}
