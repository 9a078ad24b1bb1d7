using static Velto.GameState;

namespace Velto;

/// <summary>Joins the player's progress with the happy box that he has bought.</summary>
public class UserHappyBoxDtoConverter
{
    public IUserHappyBoxData? ConvertUserHappyBoxResponse(UserGetHappyBoxListResponseData? row)
    {
        if (row is null || Works.HappyBoxDataManager.GetData(row.happy_box_id) is not { } box)
            return null;
        var start = DateUtils.ToDateTime(row.time?.start ?? 0, isLocalize: false);
        return new UserHappyBoxData(box)
        {
            LastReceivedDate = DateUtils.ToDateTime(row.time?.update ?? 0, isLocalize: false),
            CurrentDay = row.day,
            TermDate = new TermData(start, HappyBoxUtils.GetNextSwitchTime(start).AddDays(box.ReceiptLimitDay.Days - 1)),
            Count = row.count,
            Seed = Works.UserProfileDataManager.GetMyProfile()?.SearchUserId ?? 0,
        };
    }
}
