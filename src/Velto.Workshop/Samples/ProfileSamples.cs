namespace Velto.Workshop;

static class ProfilePopupSamples
{
    [Sample]
    static void Own(ProfilePopupViewModel popup) => Fill(popup, false, FriendStatus.NONE);

    [Sample]
    static void Stranger(ProfilePopupViewModel popup) => Fill(popup, true, FriendStatus.NONE);

    [Sample]
    static void Friend(ProfilePopupViewModel popup) => Fill(popup, true, FriendStatus.FRIEND);

    static void Fill(ProfilePopupViewModel popup, bool isOther, FriendStatus status)
    {
        popup.PopupData = new GenericPopupData { Title = I18nHelper.Get("PROFILE") };
        popup.IsOtherUser = isOther;
        popup.ProfileData = new ProfileData
        {
            UserId = "u",
            Name = "Mirelle",
            SearchUserId = 48_201_337,
            Rank = 42,
            FriendStatus = status,
            IsRequstable = true,
            Comment = "Looking for a lighthouse, or for whoever took it.",
            Deck = new UserDeckData
            {
                TotalPower = 48_200,
                LeaderCharacterId = "c",
                CharacterList = [.. Enumerable.Range(0, 4).Select(static _ => new UserDeckCharacterData(Examples.Character))],
            },
        };
    }
}

static class ChangeNamePopupSamples
{
    [Sample]
    static void Mirelle(ChangeNamePopupViewModel popup)
    {
        popup.PopupData = new GenericPopupData { Title = I18nHelper.Get("CHANGE_NAME") };
        popup.UserName = "Mirelle";
    }
}

static class DebugScreenSamples
{
    [Sample]
    static void Mirelle(DebugScreen screen) => screen.UpdateDebugInfo(new ProfileData { UserId = "5f0c97d2a45be816", Name = "Mirelle" });
}
