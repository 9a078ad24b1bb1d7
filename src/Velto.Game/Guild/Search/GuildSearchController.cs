namespace Velto;

/// <summary>Fetches guilds to join and those already asked, searches for others, and sends what the player asks for.</summary>
public class GuildSearchController : GuildSearchControllerBase
{
    public override void Setup()
    {
        base.Setup();
        OnEvent<GuildRequestEvent>().Subscribe(GuildRequestEventHandler);
    }

    void GuildRequestEventHandler(GuildRequestEvent request)
    {
        if (request.data?.Type == GuildSearchCellData.CellType.CANCEL)
            Cancel(request.data);
        else if (request.data?.Type == GuildSearchCellData.CellType.PENDING)
            Pending(request.data);
    }

    // ---- the lists

    protected override async Routine OnLoadContent()
    {
        Publish(new GuildTitleChangeEvent { title = I18nHelper.Get("GUILD_TITLE_SEARCH") });
        Publish(new GuildTitleActiveEvent { isActiveTitle = true });
        await LoadData();
    }

    async Routine LoadData()
    {
        var (isAnswered, guilds) = await Ask<GuildSearchData>(
            (done, fail) => GuildWork.ExecuteGetSearchData(autoApprove: false, done, fail, OnMissionComplete)
        );
        if (!isAnswered)
            return;
        if (GuildDataManager.GetUserGuild() is null)
            ContentData = guilds;
        else
            ReloadGuild(); // one that he had asked has let him in
    }

    protected override void OnContentBack() => ChangeGuildContent(typeof(GuildMenuViewModel));

    protected override void ReloadRandomList(GuildSearchViewModel viewModel) => StartRoutine(LoadData());

    // ---- asking to join

    protected override void GuildPending(GuildSearchViewModel viewModel, GuildSearchCellData guild) => Pending(guild);

    protected override void GuildCancel(GuildSearchViewModel viewModel, GuildSearchCellData guild) => Cancel(guild);

    void Pending(GuildSearchCellData guild)
    {
        if (!GuildDataManager.IsRejoinEnabled())
            ShowForbiddenPopup();
        else if (!GuildDataManager.IsPendingEnabled())
            ShowNoTitlePopup(I18nHelper.Get("GUILD_PENDING_MAX"));
        else
            ShowConfirmPopup(I18nHelper.Get("GUILD_PENDING_CONFIRM", Label.Escape(guild.Name)), () => StartRoutine(ExecutePending(guild)));
    }

    async Routine ExecutePending(GuildSearchCellData guild)
    {
        ClearStashedPopup(); // what was found shows him as a stranger
        var isMember = false;
        var (isAnswered, isAsked) = await Ask<bool>(
            (done, fail) =>
                GuildWork.ExecutePending(
                    guild.GuildId,
                    (success, isApproved) =>
                    {
                        isMember = isApproved;
                        done(success);
                    },
                    fail,
                    OnMissionComplete
                )
        );
        if (!isAnswered)
            return;
        if (isAsked)
            ShowNoTitlePopup(I18nHelper.Get("GUILD_PENDING_SUCCESS"), () => GoOn(isMember));
        else
            ShowNoTitlePopup(I18nHelper.Get("GUILD_PENDING_FAIL"));
    }

    void GoOn(bool isMember)
    {
        if (isMember)
            ChangeGuildContent(typeof(GuildTopViewModel));
        else
            StartRoutine(LoadData());
    }

    void Cancel(GuildSearchCellData guild) =>
        ShowConfirmPopup(I18nHelper.Get("GUILD_CANCEL_CONFIRM", Label.Escape(guild.Name)), () => StartRoutine(ExecuteCancel(guild)));

    // Refused, it was withdrawn or answered before: the fresh lists show which.
    async Routine ExecuteCancel(GuildSearchCellData guild)
    {
        ClearStashedPopup();
        var (isAnswered, isWithdrawn) = await Ask<bool>(
            (done, fail) => GuildWork.ExecuteCancel(guild.GuildId, done, fail, OnMissionComplete)
        );
        if (!isAnswered)
            return;
        await LoadData();
        if (GuildDataManager.GetUserGuild() is null)
            ShowNoTitlePopup(I18nHelper.Get(isWithdrawn ? "GUILD_CANCEL_SUCCESS" : "GUILD_CANCEL_FAIL"));
    }

    // ---- searching

    protected override void GuildIdSearch(GuildSearchViewModel viewModel, string searchString) => StartRoutine(SearchId(searchString));

    protected override void GuildNameSearch(GuildSearchViewModel viewModel, string searchString) => StartRoutine(SearchName(searchString));

    async Routine SearchId(string text)
    {
        var (isAnswered, guild) = await Ask<GuildSearchCellData>(
            (done, fail) => GuildWork.ExecuteIDSearchGuild(text, done, fail, OnMissionComplete)
        );
        if (isAnswered)
            OnSearch(guild);
    }

    async Routine SearchName(string text)
    {
        var (isAnswered, guilds) = await Ask<List<GuildSearchCellData>>(
            (done, fail) => GuildWork.ExecuteNameSearchGuild(text, done, fail, OnMissionComplete)
        );
        if (isAnswered)
            OnSearch(guilds);
    }

    void OnSearch(GuildSearchCellData? guild)
    {
        if (string.IsNullOrEmpty(guild?.GuildId))
            ShowNotFound();
        else
            ShowDetailPopup(guild);
    }

    void OnSearch(List<GuildSearchCellData>? guildList)
    {
        if (guildList is { Count: > 0 })
            ShowGuildListPopup(guildList);
        else
            ShowNotFound();
    }

    void ShowNotFound() =>
        ShowSimplePopup(
            I18nHelper.Get("CAUTION"),
            I18nHelper.Get("GUILD_NOT_FOUND"),
            SimplePopupType.SIMPLE_CAUTION,
            PopupFooterButtonType.CLOSE,
            complete: null
        );

    void ShowGuildListPopup(List<GuildSearchCellData> guildList) =>
        PopupRequests.PublishPopup<GuildListPopupViewModel>(
            Kernel,
            (popup, frame) =>
            {
                popup.Id = nameof(GuildListPopupViewModel);
                popup.GuildDataList = guildList;
                frame.Title = I18nHelper.Get("GUILD_TITLE_SEARCH");
            }
        );
}
