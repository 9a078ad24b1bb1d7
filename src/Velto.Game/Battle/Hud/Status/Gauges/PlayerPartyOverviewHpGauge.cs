namespace Velto;

/// <summary>The hit points of one character of another player; that of the one who fights is higher.</summary>
public class PlayerPartyOverviewHpGauge : GaugeBase
{
    const float RESIZE_DURATION = 0.2f;
    static readonly Vector2 ACTIVE_SIZE = new(54, 20),
        RESTING_SIZE = new(54, 9);

    public string? BattleCharaId { get; set; }

    public override void OnChangeUpValue(float goal, float total) => Change(goal, total);

    public override void OnChangeDownValue(float goal, float total) => Change(goal, total);

    /// <summary>The bar and its background fill the gauge, so both follow.</summary>
    public void OnChangeActiveCharacter(bool isActive)
    {
        Tween.Finish(Object);
        Object.SizeTo(isActive ? ACTIVE_SIZE : RESTING_SIZE, RESIZE_DURATION, Ease.OutQuart);
    }

    public void Dying() => SetDying(true);

    public void ResetDying() => SetDying(false);

    void Change(float goal, float total)
    {
        if (total <= 0)
        {
            Log.Error($"Invalid total HP value : {total}");
            return;
        }
        MainFill.Finish();
        SetDying(goal / total < InGameDefine.DYING_RATIO);
        FillTo(goal / total);
    }
}
