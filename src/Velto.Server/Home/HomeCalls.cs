namespace Velto.Server;

/// <summary>What the home screen asks for when it opens.</summary>
static class HomeCalls
{
    [Endpoint("banner.list")]
    static BannerListResponseDto Banners(Call call, string? display) =>
        new()
        {
            list =
            [
                .. call
                    .Data.All<BannerRow>()
                    .Where(banner =>
                        (string.IsNullOrEmpty(display) || banner.display.Contains(display))
                        && Conditions.Met(call, banner.condition_set_id)
                        && !(banner.type == "happy_box" && HappyBoxCalls.IsAnyFilling(call))
                    )
                    .OrderBy(banner => banner.order)
                    .AllAs<BannerListListResponseData>(),
            ],
        };

    [Endpoint("notice.read")]
    static NoticeReadResponseDto ReadNotice(Call call)
    {
        call.Player.Base.time.notice = call.Now;
        return new() { success = true };
    }

    /// <summary>The red dots.</summary>
    [Endpoint("notification.get")]
    static NotificationGetResponseDto Notifications(Call call) =>
        new()
        {
            friend = call.Player.Notes.AskedBy.Count,
            notice = Pages.NewsSince(call.Data, call.Player.Base.time.notice, call.Now),
            present = call.Player.Notes.Presents.Count(present => present.CanBeOpened(call.Now)),
        };

    [Endpoint("option.update")]
    static OptionUpdateResponseDto UpdateOptions(Call call, OptionUpdatePushNotificationDto? wishes)
    {
        call.Player.Option.push_notification =
            wishes?.As<UserGetOptionPushNotificationResponseData>() ?? throw new Refusal("no wishes were named");
        return new() { success = true };
    }

    [Endpoint("phrase.update")]
    static PhraseUpdateResponseDto UpdatePhrases(Call call, PhraseUpdatePhrasesDto[]? phrases)
    {
        foreach (var asked in phrases ?? [])
        {
            var phrase =
                call.Player.Phrases.Find(each => each.phrase_id.ToString() == asked.phrase_id)
                ?? throw new Refusal($"there is no phrase '{asked.phrase_id}'");
            phrase.text =
                Words.Clean(asked.text, 1, UserPhraseData.MAX_LENGTH) ?? throw new Refusal("phrase.banned_phrase", "nobody says that here");
            phrase.time.update = call.Now;
        }
        return new() { success = true };
    }
}
