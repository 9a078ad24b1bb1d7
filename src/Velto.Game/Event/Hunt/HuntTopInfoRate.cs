namespace Velto;

/// <summary>The player's rate and grade in a hunt, and how far the next grades lie above and below.</summary>
public class HuntTopInfoRate : Component
{
    [Scene]
    NumberEffect _huntRate;

    [Scene]
    Image _huntGradeIcon;

    [Scene]
    Label _upgradeRateTxt,
        _downgradeRateTxt;
    EventTopUIMotion _motion = null!;
    EventTopData _data = null!;

    public void Setup(EventTopData data)
    {
        _data = data;
        var hunt = data.UserHuntData!;
        if (HuntShapes.GradeOf(hunt.HuntGrade) is { } icon)
            _huntGradeIcon.Sprite = icon;
        _upgradeRateTxt.Text = Text("UPGRADE_DIFF", GetUpgradeDiff(hunt));
        _downgradeRateTxt.Text = Text("DOWNGRADE_DIFF", GetDowngradeDiff(hunt));
        _motion = Object.GetOrAdd<EventTopUIMotion>();
        _motion.Setup();

        static string Text(string key, int diff) => I18nHelper.Get(key, diff == 0 ? "-" : diff);
    }

    public void Show()
    {
        _motion.Show();
        _huntRate.UpdateNumber(_data.UserHuntData!.MatchingRate, 0.3f);
    }

    public static int GetUpgradeDiff(IUserHuntOutGameData data) =>
        data.HuntRateThresholds.GetSafeValue((int)data.HuntGrade + 1)?.Threshold - data.MatchingRate ?? 0;

    public static int GetDowngradeDiff(IUserHuntOutGameData data) =>
        data.HuntGrade == HuntGrade.E
            ? 0
            : data.MatchingRate - data.HuntRateThresholds.GetSafeValue((int)data.HuntGrade)?.Threshold + 1 ?? 0;
}
