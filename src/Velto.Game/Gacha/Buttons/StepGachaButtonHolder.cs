namespace Velto;

/// <summary>The row of a draw that gets better from step to step.</summary>
public class StepGachaButtonHolder : GachaButtonHolder
{
    [Scene]
    Label _stepCount,
        _description;

    protected override float GetNormalPreferredHeight() => 250;

    protected override float GetBonusPreferredHeight() => 330;

    public override void UpdateData(GachaDisplayData data)
    {
        base.UpdateData(data);
        _stepCount.Text = I18nHelper.Get("GACHA_BUTTON_STEP_COUNT", data.StepCount.Current, data.StepCount.LastStep);
        _description.Text = data.UserGacha.Description;
    }
}
