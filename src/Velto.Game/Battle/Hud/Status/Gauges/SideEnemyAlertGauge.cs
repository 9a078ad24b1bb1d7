namespace Velto;

/// <summary>Rises beside an enemy's small picture while it winds up against the player.</summary>
public class SideEnemyAlertGauge : EnemyChargeGauge
{
    public override void StartGauge(float duration, bool isTargetSelf)
    {
        Begin(isTargetSelf);
        _rootCanvasGroup.Alpha = 1;
        _chargeGaugeTween = RiseTo(1, duration, Ease.OutSine).OnDone(() => Blink(isTargetSelf));
    }

    public override void ResetGauge()
    {
        Halt();
        _chargeGaugeTween = RiseTo(0, CHANGE_DURATION, Ease.OutQuad).OnDone(() => _rootCanvasGroup.Alpha = 0);
    }

    Tween RiseTo(float height, float seconds, Ease ease) => _mainGauge.Object.ScaleTo(new Vector3(1, height, 1), seconds, ease);
}
