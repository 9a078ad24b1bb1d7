namespace Velto;

/// <summary>Slides in from the left and tells that a mission is done; several come one after the other.</summary>
public class MissionNoti : Component
{
    const float Hidden = -800;

    [Scene]
    Label _missionTitle;

    [Scene]
    Image _clearIcon,
        _clearText;
    float _blinkAlpha = 0.5f,
        _showDuration = 0.35f,
        _hideDuration = 0.35f,
        _displayDuration = 2,
        _blinkDuration = 0.05f;
    int _blinkCount = 2;
    readonly Queue<IUserMissionCompleteData> _missionCompQueue = [];
    Routine? _notiAnimation;

    protected override void OnWake() => Object.Position = Object.Position with { X = Hidden };

    public void EnqueueMissionNoti(IUserMissionCompleteData data, Action<IUserMissionCompleteData>? onCompleted, Action? onQueueEmptied)
    {
        _missionCompQueue.Enqueue(data);
        if (_notiAnimation is not { IsEnded: false })
            _notiAnimation = Run(StartMissionNotiAnim(onCompleted, onQueueEmptied));
    }

    async Routine StartMissionNotiAnim(Action<IUserMissionCompleteData>? onCompleted, Action? onQueueEmptied)
    {
        while (_missionCompQueue.TryDequeue(out var data))
        {
            await Show(data.MissionDesc);
            await Blink();
            await Hide();
            onCompleted?.Invoke(data);
        }
        _notiAnimation = null;
        onQueueEmptied?.Invoke();
    }

    public async Routine Show(string desc)
    {
        _missionTitle.Text = desc;
        VeltoAudioManager.Instance.Live?.PlaySE(SEAudioDefine.MISSION_COMPLETE, false);
        await Object.MoveTo(Object.Position with { X = 0 }, _showDuration, Ease.OutExpo);
    }

    public async Routine Blink()
    {
        for (var i = 0; i < _blinkCount * 2; i++)
        {
            var alpha = i % 2 == 0 ? _blinkAlpha : 1;
            _clearIcon.FadeTo(alpha, _blinkDuration);
            _clearText.FadeTo(alpha, _blinkDuration);
            await _missionTitle.FadeTo(alpha, _blinkDuration);
        }
        await Wait.Seconds(_displayDuration);
    }

    public async Routine Hide() => await Object.MoveTo(Object.Position with { X = Hidden }, _hideDuration, Ease.OutExpo);
}
