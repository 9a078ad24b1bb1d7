namespace Velto;

/// <summary>Fetches the guild's page, and does what its buttons ask for: leaving, changing the guild, and its ropes.</summary>
public partial class GuildTopController : GuildTopControllerBase
{
    const float FOLLOW_INTERVAL = 30;

    /// <summary>What he has written about the guild, until the services have taken it.</summary>
    GuildEditData? _filledIn;

    protected override async Routine OnLoadContent()
    {
        Publish(new GuildTitleActiveEvent { isActiveTitle = false });
        var (isLoaded, top) = await Ask<GuildTopData?>((done, fail) => GuildWork.ExecuteGetTopData(done, fail, OnMissionComplete));
        if (!isLoaded)
            return;
        if (top is not null)
        {
            top.chatPhraseList = OutGameChatWork.PhraseData;
            top.normalStampList = Chat.NormalStampIds;
            ContentData = top;
            return;
        }
        // He was sent away a moment ago. Below the loading screen he could not read it.
        await Answer.Of<bool>(closed =>
            PopupRequests.Alert(
                Kernel,
                I18nHelper.Get("GUILD_UPDATE"),
                PopupFooterButtonType.CLOSE,
                closed,
                SimplePopupType.SIMPLE_NO_TITLE
            )
        );
        ReloadGuild();
    }

    protected override void OnContentBack() => GoHome();

    /// <summary>He was sent away while he looked at the page.</summary>
    void TellSentAway() => ShowNoTitlePopup(I18nHelper.Get("GUILD_UPDATE_NOT_BELONG"), ReloadGuild);

    protected override void ChangeGuildContent(GuildContentViewModel viewModel, Type type)
    {
        if (type == typeof(GuildWarpMaterialListPopupViewModel))
            StartRoutine(ExecuteGetWarpMaterialList(ShowWarpMaterialListPopup));
        else if (type == typeof(GuildWarpMaterialActiveListPopupViewModel))
            StartRoutine(ExecuteGetWarpMaterialList(ShowWarpMaterialActiveListPopup));
        else if (type == typeof(GuildTaxRateEditPopupViewModel))
            ShowTaxRateEditPopup();
        else
            base.ChangeGuildContent(viewModel, type);
    }

    // ---- what others do meanwhile

    /// <summary>They join, leave and change the guild, and nobody tells him.</summary>
    async Routine FollowGuild()
    {
        while (true)
        {
            await Wait.Seconds(FOLLOW_INTERVAL);
            if (IsAtRest)
                await FetchAnew();
        }
    }

    /// <summary>Nobody waits for the answer. False without one.</summary>
    async Routine<bool> FetchAnew()
    {
        var (isAnswered, now) = await Answer.Of<(bool, GuildTopData?)>(done =>
            GuildWork.ExecuteGetTopData(top => done((true, top)), _ => done((false, null)), OnMissionComplete)
        );
        if (now is not null)
            ContentData = now;
        else if (isAnswered && IsAtRest)
            TellSentAway();
        return now is not null;
    }

    /// <summary>He reads no message, and waits for nothing that he has asked for.</summary>
    bool IsAtRest =>
        GetViewModel<PopupManagerViewModel>() is { CurrentPopup: null }
        && GetViewModel<LoadingViewModel>() is { LoadingDisplayData: null, ConnectingDisplayData: null };

    // ---- ropes

    async Routine ExecuteGetWarpMaterialList(Action<List<GuildWarpMaterialCellData>> action)
    {
        var (isAnswered, materials) = await Ask<List<GuildWarpMaterialCellData>>(
            (done, fail) => GuildWork.ExecuteGetUserGuildWarpMaterial(done, fail, OnMissionComplete)
        );
        if (!isAnswered)
            return;
        if (GuildDataManager.GetUserGuild() is null)
            TellSentAway();
        else
            action(materials!);
    }

    void ShowWarpMaterialListPopup(List<GuildWarpMaterialCellData> materials) =>
        PopupRequests.PublishPopup<GuildWarpMaterialListPopupViewModel>(
            Kernel,
            (popup, frame) =>
            {
                popup.Id = nameof(GuildWarpMaterialListPopupViewModel);
                popup.GuildWarpMaterialDataList = materials;
                frame.Title = I18nHelper.Get("GUILD_TITLE_WARP_MATERIAL");
            },
            onClose: (_, _) => ShowWhatWasUsed()
        );

    void ShowWarpMaterialActiveListPopup(List<GuildWarpMaterialCellData> materials) =>
        PopupRequests.PublishPopup<GuildWarpMaterialActiveListPopupViewModel>(
            Kernel,
            (popup, _) =>
            {
                popup.Id = nameof(GuildWarpMaterialActiveListPopupViewModel);
                popup.GuildWarpMaterialDataList =
                [
                    .. materials.Where(static material => material.IsActive).OrderBy(static material => material.EndUnixTime),
                ];
            },
            onClose: (_, _) => ShowWhatWasUsed()
        );

    void ShowWhatWasUsed() => ContentData = GuildWork.CreateGuildTopData();

    // ---- leaving

    protected override void GuildLeave(GuildTopViewModel viewModel)
    {
        if (WorkManager.EventScheduleDataManager.IsOpenEventTypeWithReceiptTerm(EventType.COLLECTIVE))
        {
            ShowNoTitlePopup(I18nHelper.Get("GUILD_LEAVE_DISABLE"));
            return;
        }
        var top = (GuildTopData)ContentData!;
        var successor = top.IsGuildLeader() ? GuildWork.SortMemberList([.. top.memberList]).FirstOrDefault() : null;
        var question =
            successor is not null ? "GUILD_LEAVE_CONFIRM_LEADER"
            : top.memberList.Count == 0 ? "GUILD_LEAVE_CONFIRM_LAST"
            : "GUILD_LEAVE_CONFIRM";
        ShowConfirmPopup(
            I18nHelper.Get(
                question,
                $"{DateUtils.ToHours(VeltoCommonSetting.guild.REJOIN_INTERVAL_TIME)}",
                Label.Escape(successor?.Name ?? "")
            ),
            () => StartRoutine(ExecuteLeave(successor?.UserId))
        );
    }

    async Routine ExecuteLeave(string? successorId)
    {
        var isSent = true;
        var (_, hasLeft) = await Ask<bool>(
            (done, fail) =>
            {
                isSent = GuildWork.ExecuteLeave(done, fail, OnMissionComplete, successorId);
                if (!isSent)
                    done(false);
            }
        );
        if (!isSent)
            ReloadGuild(); // the guild has gone before him
        if (!hasLeft)
            return;
        GuildDataManager.ResetUserGuild();
        ShowNoTitlePopup(I18nHelper.Get("GUILD_LEAVE_SUCCESS"), () => ChangeGuildContent(typeof(GuildMenuViewModel)));
    }

    // ---- changing the guild

    protected override void GuildUpdate(GuildTopViewModel viewModel) => ShowEditPopup();

    protected override void GuildXBoostEdit(GuildTopViewModel viewModel) => ShowXBoostEditPopup();

    static GuildData CopyOfGuild() => new(GuildDataManager.GetUserGuild());

    void ShowEditPopup() =>
        Edit<GuildCreatePopupViewModel>(
            (popup, frame) =>
            {
                var guild = CopyOfGuild();
                frame.Title = I18nHelper.Get("GUILD_EDIT");
                popup.EditData =
                    _filledIn
                    ?? new()
                    {
                        editMode = GuildEditData.EditMode.EDIT,
                        name = guild.Name,
                        description = guild.Description,
                        emblemId = guild.EmblemId,
                        isAutoApprove = guild.AutoApprove,
                        taxRate = guild.TaxRate,
                        emblems = GuildWork.GetEmblemCellDataList(guild.EmblemId),
                        isEditNameEnabled = GuildDataManager.IsEditNameEnabled(),
                    };
            },
            (popup, guild) =>
            {
                var edited = _filledIn = popup.EditData!;
                guild.Name = edited.name;
                guild.Description = edited.description;
                guild.Emblem = WorkManager.EmblemDataManager.GetData(edited.emblemId);
                guild.AutoApprove = edited.isAutoApprove;
                guild.TaxRate = edited.taxRate;
            }
        );

    void ShowTaxRateEditPopup() =>
        Edit<GuildTaxRateEditPopupViewModel>(
            (popup, _) => popup.TaxRate = GuildDataManager.GetUserGuildTaxRate(),
            static (popup, guild) => guild.TaxRate = popup.TaxRate
        );

    void ShowXBoostEditPopup() =>
        Edit<GuildXBoostEditPopupViewModel>(
            (popup, _) =>
            {
                popup.XBoostTimes = GuildDataManager.GetXBoostStarts();
                popup.IsEditEnabled = GuildDataManager.IsEditXBoostEnabled();
            },
            static (popup, guild) => guild.XBoostStarts = popup.XBoostTimes!
        );

    /// <summary>Opens a form; when the player agrees, what it holds is written into the guild.</summary>
    void Edit<T>(Action<T, GenericPopupData> fill, Action<T, GuildData> write)
        where T : PopupViewModel =>
        PopupRequests.PublishPopup<T>(
            Kernel,
            (popup, frame) =>
            {
                popup.Id = typeof(T).Name;
                fill(popup, frame);
            },
            onClose: (popup, canceled) =>
            {
                _filledIn = null;
                if (!canceled)
                    StartRoutine(ExecuteUpdateGuild(guild => write(popup, guild)));
            }
        );

    // All values are sent at once. Those that somebody else has changed meanwhile must not go back to what they were.
    async Routine ExecuteUpdateGuild(Action<GuildData> write)
    {
        if (!await Call((done, fail) => GuildWork.ExecuteGetUserGuild(_ => done(), fail, OnMissionComplete)))
            return;
        var guild = CopyOfGuild();
        write(guild);
        var (_, top) = await Ask<GuildTopData?>((done, fail) => GuildWork.ExecuteUpdateGuild(guild, done, fail, OnMissionComplete));
        if (top is null)
            return;
        _filledIn = null;
        ShowNoTitlePopup(I18nHelper.Get("GUILD_UPDATE_SUCCESS"), () => ContentData = top);
    }
}
