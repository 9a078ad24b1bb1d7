using static Velto.GameState;

namespace Velto;

/// <summary>Opens profiles for whoever asks, and does what the player wants with the other one.</summary>
public class ProfilePopupController : ProfilePopupControllerBase
{
    public ProfilePopupViewModel? ProfilePopup => ProfilePopupViewModelManager.Last;
    static FriendListWork Friends => WorkManager.FriendListWork;
    static ProfileWork Profiles => WorkManager.ProfileWork;

    public override void Setup()
    {
        base.Setup();
        OnEvent<ShowProfilePopupEvent>().Subscribe(ShowProfilePopupEventHandler);
    }

    void ShowProfilePopupEventHandler(ShowProfilePopupEvent request)
    {
        if (request.profileData is { } profile)
            ShowProfilePopup(profile);
        else if (string.IsNullOrEmpty(request.userId))
            Log.Error("userId and profileData are null");
        else
            StartRoutine(ShowProfilePopup(request.userId));
    }

    async Routine ShowProfilePopup(string userId)
    {
        if (await Find(userId) is { } found)
            ShowProfilePopup(found);
    }

    async Routine<IProfileData?> Find(string userId) =>
        (await Ask<IProfileData?>((done, fail) => Profiles.ExecuteGetProfile(userId, done, fail, OnMissionComplete))).Answer;

    void ShowProfilePopup(IProfileData profile) =>
        PopupRequests.PublishPopup<ProfilePopupViewModel>(
            Kernel,
            (popup, data) =>
            {
                data.Title = I18nHelper.Get("PROFILE");
                popup.IsOtherUser = IsOtherUserProfile(profile);
                popup.ProfileData = popup.IsOtherUser ? profile : Profiles.GetMyProfile(); // only that one tells of his experience
                popup.IsNGUser = OutGameChatWork.IsBlackListUser(profile.UserId);
            }
        );

    static bool IsOtherUserProfile(IProfileData profile)
    {
        if (Profiles.GetMyProfile() is { } mine)
            return profile.UserId != mine.UserId;
        Log.Error("profile data is null");
        return true;
    }

    /// <summary>After a question or a notice, with what has changed meanwhile.</summary>
    void Refresh()
    {
        if (ProfilePopup?.ProfileData?.UserId is { } userId)
            StartRoutine(UpdateUserProfile(userId));
    }

    async Routine UpdateUserProfile(string userId)
    {
        if (userId == Works.UserProfileDataManager.GetMyUserId())
            ProfilePopup?.ProfileData = Works.UserProfileDataManager.GetMyProfile();
        else if (await Find(userId) is { } profile && ProfilePopup is { } popup)
        {
            popup.ProfileData = profile;
            popup.IsNGUser = OutGameChatWork.IsBlackListUser(userId);
        }
    }

    // ---- friends

    protected override void ProfileRequestFriend(ProfilePopupViewModel viewModel, string arg) =>
        Change(arg, Friends.ExecuteRequest, "FRIEND_REQUEST_CONFIRM_SUCCESS", Refresh);

    protected override void ProfileCancelRequestFriend(ProfilePopupViewModel viewModel, string arg) =>
        Change(arg, Friends.ExecuteCancel, "FRIEND_REQUEST_CANCEL_SUCCESS", Refresh);

    protected override void ProfileRemoveFriend(ProfilePopupViewModel viewModel, string arg) =>
        Confirm(
            "FRIEND_REMOVE_CONFIRM",
            PopupFooterButtonType.CONFIRM_OK,
            () => Change(arg, Friends.ExecuteRemove, "FRIEND_REMOVE_CONFIRM_SUCCESS", ClearStashedPopup)
        );

    protected override void ProfileAcceptFriendRequest(ProfilePopupViewModel viewModel, string arg) =>
        Confirm(
            "FRIEND_UNAPPROVED_ACCEPT",
            PopupFooterButtonType.CONFIRM_ACCEPT,
            () => Change(arg, Friends.ExecuteApprove, "FRIEND_UNAPPROVED_ACCEPT_SUCCESS", Refresh)
        );

    void Confirm(string bodyKey, PopupFooterButtonType buttons, Action confirmed) =>
        PublishSimplePopup(
            (_, data) =>
            {
                data.Title = I18nHelper.Get("TITLE_CONFIRM");
                data.BodyText = I18nHelper.Get(bodyKey);
                data.ButtonType = buttons;
                data.SimplePopupType = SimplePopupType.SIMPLE_TITLE;
            },
            stashCurrentPopup: true,
            isCancel => (isCancel ? Refresh : confirmed)()
        );

    void Change(string userId, Action<string, Action<bool>?, OnFail?, OnMissionComplete?> call, string doneKey, Action closed)
    {
        StartRoutine(Send());

        async Routine Send()
        {
            var (isDone, hadChanged) = await Ask<bool>((done, fail) => call(userId, done, fail, OnMissionComplete));
            if (!isDone)
            {
                ShowButtonsAnew();
                return;
            }
            Publish(new FriendUpdateEvent());
            if (hadChanged)
                Tell("FRIEND_STATUS_CHANGED", Refresh);
            else
                Tell(doneKey, closed);
        }
    }

    /// <summary>The one that was tapped waits for an answer.</summary>
    void ShowButtonsAnew()
    {
        if (ProfilePopup is { ProfileData: { } shown } popup)
            popup.ProfileData = shown;
    }

    void Tell(string bodyKey, Action closed) =>
        PublishSimplePopup(
            (_, data) =>
            {
                data.BodyText = I18nHelper.Get(bodyKey);
                data.ButtonType = PopupFooterButtonType.OK;
                data.SimplePopupType = SimplePopupType.SIMPLE_NO_TITLE;
            },
            stashCurrentPopup: true,
            _ => closed()
        );

    // ---- chat

    protected override void UpdateNGStatus(ProfilePopupViewModel viewModel, bool arg) => StartRoutine(_UpdateNGStatus(viewModel, arg));

    async Routine _UpdateNGStatus(ProfilePopupViewModel? viewModel, bool isNG)
    {
        if (viewModel?.ProfileData?.UserId is not { Length: > 0 } userId)
            return;
        var chat = OutGameChatWork.Instance;
        var isDone = await Call(told =>
            isNG ? chat.ExecuteAddBlackList(userId, told, OnMissionComplete) : chat.ExecuteRemoveBlackList(userId, told, OnMissionComplete)
        );
        if (isDone)
        {
            Publish(new FriendUpdateEvent()); // whom he blocks doesn't ask him any more
            Refresh();
        }
        else
            viewModel.IsNGUser = !isNG; // or he would believe that he hears no more of the other one
    }

    protected override void StartWhisper(ProfilePopupViewModel viewModel)
    {
        if (viewModel.ProfileData is not { } partner)
            return;
        var leader = partner.Deck?.LeaderCharacter;
        Publish(
            new StartWhisperEvent
            {
                userId = partner.UserId,
                userName = partner.Name,
                leaderAssetId = leader?.AssetId,
                leaderRarity = leader?.Rarity ?? default,
                limitBreakCount = leader?.LimitBreak ?? 0,
            }
        );
        ClosePopup(viewModel);
    }

    // ---- one's own

    protected override void UpdateComment(ProfilePopupViewModel viewModel, string arg) => StartRoutine(SendComment(arg));

    async Routine SendComment(string comment)
    {
        await EditTextField.LetTapThrough();
        if (!await Call((done, fail) => Profiles.ExecuteSetComment(comment, done, fail, OnMissionComplete)))
            return;
        ProfilePopup?.ProfileData = Profiles.GetMyProfile();
        Publish(new FriendUpdateEvent());
    }

    protected override void ShowChangeUserNamePopup(ProfilePopupViewModel viewModel)
    {
        var name = viewModel.ProfileData!.Name;
        PopupRequests.PublishPopup<ChangeNamePopupViewModel>(
            Kernel,
            (popup, data) =>
            {
                data.Title = I18nHelper.Get("CHANGE_NAME");
                popup.UserName = name;
            },
            stashCurrentPopup: true,
            (popup, _) =>
            {
                if (popup.UserName != name)
                    OnChangeUserName();
            }
        );
    }

    // The name stands in too many places: the game begins anew.
    void OnChangeUserName() =>
        PublishSimplePopup(
            (_, data) =>
            {
                data.BodyText = I18nHelper.Get("COMPLETE_CHANGE_USERNAME");
                data.SimplePopupType = SimplePopupType.SIMPLE_NO_TITLE;
                data.ButtonType = PopupFooterButtonType.OK;
                data.DisableCloseButton = true;
            },
            onClose: _ => LoadTitleScene()
        );
}
