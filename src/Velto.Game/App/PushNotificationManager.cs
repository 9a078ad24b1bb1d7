using QVX;
using static Velto.GameState;

namespace Velto;

/// <summary>Tells players who have left the game that stamina is full or that the happy box can be opened.</summary>
public sealed class PushNotificationManager : Singleton<PushNotificationManager>
{
    const string LOCAL_PUSH_ICON = "notification_icon";

    protected override void OnEnabled() => Screen.PauseChanged += OnApplicationPause;

    protected override void OnDisabled() => Screen.PauseChanged -= OnApplicationPause;

    void OnApplicationPause(bool paused)
    {
        if (QVXBase.Instance is null)
            return;
        CancelAllLocalNotification(true);
        if (!paused)
            return;
        SetHappyBoxNotification();
        var wishes = Works.UserOptionPushNotificationDataManager.GetUserPushNotification();
        if (wishes.Stamina)
            SetStaminaNotification();
        if (wishes.QuestGuerrilla)
            SetGuerrillaNotification();
    }

    /// <param name="badgeNumber">A desktop shows none, and plays no sound of the game's.</param>
    public void RegisterLocalNotification(float seconds, string body, int badgeNumber = 0, string? soundName = null) =>
        QVXBase.RegisterLocalNotification(seconds, body, I18nHelper.Get("APP_TITLE"), LOCAL_PUSH_ICON);

    public void RegisterLocalNotification(DateTime date, string body) =>
        QVXBase.RegisterLocalNotification(date, body, I18nHelper.Get("APP_TITLE"), LOCAL_PUSH_ICON);

    public void CancelAllLocalNotification(bool clearIosBadge) => QVXBase.CancelAllLocalNotification(clearIosBadge);

    public void SetHappyBoxNotification()
    {
        if (Works.UserHappyBoxDataManager.GetUserHappyBoxData() is not { } box || HappyBoxUtils.IsExpired(box))
            return;
        if (SecondsToHappyBox(box, DateUtils.UnixEpoch.AddMilliseconds(DateUtils.Now())) is { } seconds)
            RegisterLocalNotification(seconds, I18nHelper.Get("PUSH_ALERT_HAPPY_BOX_RECEIVE"));
    }

    /// <summary>Until the first daily reminder at which there is something in the box. None when the box ends before.</summary>
    public static float? SecondsToHappyBox(IUserHappyBoxData box, DateTime now)
    {
        var clock = TimeSpan.FromMilliseconds(VeltoCommonSetting.happy_box.PUSH_TIME);
        var next = HappyBoxUtils.GetNextSwitchTime(box.LastReceivedDate);
        var filled = next > now ? next : now;
        var target = filled.Date + clock;
        if (target <= filled)
            target = target.AddDays(1);
        return box.TermDate.End < target ? null : (float)(target - now).TotalSeconds;
    }

    /// <summary>For the next time that an event of rare quests opens its doors.</summary>
    public void SetGuerrillaNotification()
    {
        foreach (var schedule in Works.EventScheduleDataManager.GetAllDataList().Where(static each => each.Type == EventType.GUERRILLA))
            if (Openness.UntilNextHours(schedule) is { } wait)
                RegisterLocalNotification(wait / 1000f, I18nHelper.Get("PUSH_ALERT_QUEST_GUERRILLA", schedule.Title));
    }

    public void SetStaminaNotification()
    {
        if (Works.UserPointDataManager.GetData(PointType.STAMINA) is not { } stamina)
            return;
        var current = Works.UserPointDataManager.GetStamina(stamina);
        var remain = Works.UserPointDataManager.GetRemainMaxStaminaSecond(current, stamina);
        if (remain > 0 && current < stamina.Max)
            RegisterLocalNotification(remain, I18nHelper.Get("PUSH_ALERT_STAMINA_MAX"));
    }
}
