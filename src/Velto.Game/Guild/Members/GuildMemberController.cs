namespace Velto;

/// <summary>Fetches the members, and lets the leader take people in, send them away and give them roles.</summary>
public class GuildMemberController : GuildMemberControllerBase
{
    public override void Setup()
    {
        base.Setup();
        OnEvent<FriendUpdateEvent>().Subscribe(_ => UpdateMembers());
    }

    void UpdateMembers()
    {
        // The page stands ready behind the guilds' menu too, for players who are in none.
        if (GuildMemberViewModelManager.Last is not null && GuildDataManager.GetUserGuildId() is not null)
            StartRoutine(GetMemberList());
    }

    protected override async Routine OnLoadContent()
    {
        Publish(new GuildTitleChangeEvent { title = I18nHelper.Get("GUILD_TITLE_MEMBER") });
        Publish(new GuildTitleActiveEvent { isActiveTitle = true });
        await GetMemberList();
    }

    async Routine GetMemberList()
    {
        var guildId = GuildDataManager.GetUserGuildId() ?? "";
        var (isAnswered, members) = await Ask<GuildMemberListData>(
            (done, fail) => GuildWork.ExecuteGetMemberListData(guildId, done, fail, OnMissionComplete)
        );
        if (isAnswered)
            ContentData = members;
    }

    protected override void OnContentBack() => ChangeGuildContent(typeof(GuildTopViewModel));

    protected override void GuildApprove(GuildMemberViewModel viewModel, IGuildMemberData member)
    {
        if (GuildDataManager.CanAddMember())
            Confirm(
                I18nHelper.Get("GUILD_APPROVE_CONFIRM", Label.Escape(member.Name)),
                (done, fail) => GuildWork.ExecuteApprove(member.GuildId, member.UserId, done, fail, OnMissionComplete),
                "GUILD_APPROVE_SUCCESS"
            );
        else
            ShowNoTitlePopup(I18nHelper.Get("GUILD_APPROVE_MAX"));
    }

    protected override void GuildReject(GuildMemberViewModel viewModel, IGuildMemberData member) =>
        Confirm(
            I18nHelper.Get("GUILD_REJECT_CONFIRM"),
            (done, fail) => GuildWork.ExecuteReject(member.GuildId, member.UserId, done, fail, OnMissionComplete),
            "GUILD_REJECT_SUCCESS"
        );

    protected override void GuildDismiss(GuildMemberViewModel viewModel, IGuildMemberData member)
    {
        if (WorkManager.EventScheduleDataManager.IsOpenEventTypeWithReceiptTerm(EventType.COLLECTIVE))
            ShowNoTitlePopup(I18nHelper.Get("GUILD_FIRE_DISABLE"));
        else
            Confirm(
                I18nHelper.Get("GUILD_FIRE_CONFIRM", Label.Escape(member.Name)),
                (done, fail) => GuildWork.ExecuteFire(member.GuildId, member.UserId, done, fail, OnMissionComplete),
                "GUILD_FIRE_SUCCESS"
            );
    }

    protected override void GuildEditRole(GuildMemberViewModel viewModel, IGuildMemberData member) =>
        ShowRoleEditPopup(
            member,
            role =>
                Confirm(
                    I18nHelper.Get(
                        role == GuildRole.LEADER ? "GUILD_ROLE_CONFIRM_LEADER" : "GUILD_ROLE_CONFIRM",
                        Label.Escape(member.Name),
                        I18nHelper.Get($"GUILD_{role}")
                    ),
                    (done, fail) => GuildWork.ExecuteUpdateGuildRole(member.GuildId, member.UserId, role, done, fail, OnMissionComplete),
                    "GUILD_ROLE_SUCCESS"
                )
        );

    void ShowRoleEditPopup(IGuildMemberData member, Action<GuildRole> onChosen) =>
        PopupRequests.PublishPopup<GuildRoleEditPopupViewModel>(
            Kernel,
            (popup, _) =>
            {
                popup.Id = nameof(GuildRoleEditPopupViewModel);
                popup.Role = member.Role;
                popup.IsActiveLeader = member.Role != GuildRole.LEADER;
                popup.IsActiveSubLeader = member.Role != GuildRole.SUB_LEADER && GuildDataManager.CanAddSubLeader();
                popup.IsActiveMember = member.Role != GuildRole.NORMAL;
            },
            onClose: (popup, canceled) =>
            {
                if (!canceled)
                    onChosen(popup.Role);
            }
        );

    /// <summary>Asks, does it, tells of it, and meanwhile fetches the list anew.</summary>
    void Confirm(string question, Action<Action<bool>, OnFail> call, string successKey) =>
        ShowConfirmPopup(question, () => StartRoutine(Execute(call, successKey)));

    async Routine Execute(Action<Action<bool>, OnFail> call, string successKey)
    {
        var (_, isDone) = await Ask(call);
        if (!isDone)
            return;
        ShowNoTitlePopup(I18nHelper.Get(successKey));
        await GetMemberList();
    }
}
