namespace Velto;

/// <summary>The player's rate and grade in a hunt, and how far the next grades lie above and below.</summary>
public class HuntTopInfoRate : Component
{
    [Scene]
    NumberEffect _huntRate;

    [Scene]
    Label _grade,
        _upgradeRateTxt,
        _downgradeRateTxt;

    int _rate;

    public void Setup(IUserHuntOutGameData data)
    {
        (_rate, _grade.Text) = (data.MatchingRate, $"{data.HuntGrade}");
        _upgradeRateTxt.Text = Text("UPGRADE_DIFF", GetUpgradeDiff(data));
        _downgradeRateTxt.Text = Text("DOWNGRADE_DIFF", GetDowngradeDiff(data));

        static string Text(string key, int diff) => diff == 0 ? "" : I18nHelper.Get(key, diff);
    }

    public void Show() => _huntRate.UpdateNumber(_rate, 0.3f);

    public static int GetUpgradeDiff(IUserHuntOutGameData data) =>
        data.HuntRateThresholds.GetSafeValue((int)data.HuntGrade + 1)?.Threshold - data.MatchingRate ?? 0;

    public static int GetDowngradeDiff(IUserHuntOutGameData data) =>
        data.HuntGrade == HuntGrade.E
            ? 0
            : data.MatchingRate - data.HuntRateThresholds.GetSafeValue((int)data.HuntGrade)?.Threshold + 1 ?? 0;
}
