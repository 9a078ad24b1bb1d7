namespace Velto;

/// <summary>The player's points in a hunt, and his place.</summary>
public class ResultHuntPoint : Component
{
    const float COUNT_DURATION = 0.6f,
        SLAM_DURATION = 0.8f,
        BURST_AT = 1.3f,
        DURATION = 1.4f;

    [Scene]
    Label _pointText,
        _rankText;

    [Scene]
    SceneObject _fxContainer;
    int _myPoint;

    public void Setup(BattleUserScoreInfo[] infos, string myUserId)
    {
        _myPoint = Array.Find(infos, info => info.BattleUserId == myUserId)?.BattleScore ?? 0;
        var better = infos.Count(info => info.BattleScore > _myPoint);
        ShowPoint(0);
        _rankText.Text = I18nHelper.Get("HUNT_BATTLE_RESULT_RANK", better + 1);
        _rankText.Alpha = 0;
        _rankText.Object.Scale = new(3);
    }

    public Tween Show(Action onComplete) =>
        new Sequence()
            .For(this)
            .At(0, static () => HudSounds.Play(SEAudioDefine.INGAME_HUNT_RESULT_COUNTUP))
            .At(0, Tween.Count(0, _myPoint, COUNT_DURATION, ShowPoint))
            .At(COUNT_DURATION, _rankText.Object.ScaleTo(1, SLAM_DURATION, Ease.InExpo))
            .At(COUNT_DURATION, _rankText.FadeTo(1, SLAM_DURATION, Ease.InExpo))
            .At(BURST_AT, Burst)
            .At(DURATION, () => ShowPoint(_myPoint))
            .OnDone(onComplete);

    void ShowPoint(int point) => _pointText.Text = $"{point:N0}";

    void Burst()
    {
        _fxContainer.PlayHudEffect(EffectDefine.EF_DROP_00, scale: 30);
        HudSounds.Play(SEAudioDefine.INGAME_SHINE_00);
    }
}
