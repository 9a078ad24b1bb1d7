namespace Velto;

/// <summary>A chest of bronze, silver or gold that falls onto the field.</summary>
public class RewardBox : InGamePoolableObject
{
    const float FALL_HEIGHT = 3,
        FALL_DURATION = 0.6f;

    [Scene]
    SceneObject _boxTr;

    // One chest with its lid for each colour; none without the made world.
    IReadOnlyList<SceneObject> _boxMeshs = [];
    SceneObject? _futaTr;

    protected override void OnWake() => _boxMeshs = Packaged.Load<Template>(nameof(RewardBox))?.Create(_boxTr).Children ?? [];

    public override void Reset() => Object.Active = true;

    public void Show(Vector3 pos, int lv, bool withOpen)
    {
        IsUse = true;
        for (var i = 0; i < _boxMeshs.Count; i++)
            _boxMeshs[i].Active = i == lv;
        _futaTr = _boxMeshs.ElementAtOrDefault(lv)?.Children[0];
        _futaTr?.Rotation = Quaternion.Identity;
        Object.Position = pos with { Y = 0.01f };
        Object.Rotation = Turn.Degrees(0, GameRandom.Range(-18f, 18f), 0);
        Tween.Finish(_boxTr);
        _boxTr.Position = new(0, FALL_HEIGHT, 0);
        if (withOpen)
            Run(DropWithOpen(lv));
        else
            Drop();
    }

    public void Drop()
    {
        _boxTr.MoveTo(Vector3.Zero, FALL_DURATION, Ease.OutBounce);
        _boxTr.ShakeTurn(FALL_DURATION, new(10));
        InGameEffectManager.Instance.PlayRewardBoxDropEffect(_boxTr, 0.4f);
        DelayedCall.Execute(0.3f, static () => HudSounds.Play(SEAudioDefine.INGAME_DROP_ITEM_BOX), this);
    }

    public async Routine DropWithOpen(int lv)
    {
        _boxTr.MoveTo(Vector3.Zero, 0.4f, Ease.OutBounce);
        InGameEffectManager.Instance.PlayRewardBoxDropEffect(_boxTr, 0.1f);
        await Wait.Seconds(1.3f);
        Open();
        InGameEffectManager.Instance.PlayRewardBoxOpenEffect(_boxTr, lv, 0.5f);
        await Wait.Seconds(3);
        Hide();
    }

    public void Open() => _futaTr?.TurnTo(Turn.Degrees(-156, 0, 0), 1, Ease.InExpo);

    public void Hide() =>
        InGameEffectManager.Instance.StopRewardBoxOpenEffect(
            _boxTr,
            () =>
            {
                IsUse = false;
                Object.Active = false;
            }
        );
}
