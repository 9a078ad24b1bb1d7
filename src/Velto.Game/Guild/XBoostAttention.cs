namespace Velto;

/// <summary>Counts down to the end of the guild's boost and then goes away.</summary>
public class XBoostAttention : Component
{
    const long Hour = 3_600_000;

    [Scene]
    Label _text;
    ITermData? _data;

    public void Setup(ITermData? data) => _data = data;

    public void Show() => Run(CountDown());

    async Routine CountDown()
    {
        if (_data is not null)
        {
            var end = DateUtils.ToUnixTime(_data.End);
            for (var now = DateUtils.Now(); end >= now; now = DateUtils.Now())
            {
                _text.Text = I18nHelper.Get(
                    "HOME_GUILD_XBOOST_REMAINING_TIME",
                    end - now <= Hour
                        ? DateTimeStringUtils.GetRemainingTimeDigital(now, end, RemaingingTimeParticle.SECOND)
                        : DateTimeStringUtils.GetRemainingMinutes(now, end)
                );
                await Wait.Seconds(0.5f);
            }
        }
        Object.Active = false;
    }
}
