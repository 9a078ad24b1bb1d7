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

    bool _hasBoss;
    Action? _callback;

    public async Routine Load(LabyrinthMapDisplayData data)
    {
        Object.Active = data.LabyrinthMapQuestDataForIntro is not null;
        if (data.LabyrinthMapQuestDataForIntro is not { } floor)
            return;
        (_mark.Alpha, _mark.Scale) = (0, new(MARK_SCALE));
        _labyrinthMapName.Text = data.UserLabyrinthMapData.EventScheduleData.Title;
        _questName.Text = LabyrinthMapUtils.ReplaceFloorString(floor, "LABYRINTH_MAP_FLOOR_INTRO");
        _questGradient.Enabled = floor == data.FinalMainLabyrinthMapQuestData;
        _hasBoss = await StreamRoutines.Answer<bool>(done => _boss.Load(floor.IntroAssetId, done));
        _boss.Object.Active = _hasBoss;
    }

    public void Show(Action callback)
    {
        _callback = callback;
        _skipButton.OnClickHandler = End;
        Run(Play());
    }

    async Routine Play()
    {
        _mark.FadeTo(1, T).Repeat(2, back: true);
        _mark.ScaleTo(1, T * 2, Ease.Linear);
        await Wait.Seconds(T + 0.2f);
        if (_hasBoss)
        {
            _boss.Show();
            await Wait.Seconds(T + 1.5f);
            _boss.Hide();
        }
        await _bg.FadeTo(0, T);
        End();
    }

    void End()
    {
        var callback = _callback;
        _callback = null;
        Object.Active = false;
        callback.SafeInvoke();
    }
}
