namespace Velto;

/// <summary>Lets a player without a guild found one or look for one, when he may.</summary>
public class GuildMenuController : GuildMenuControllerBase
{
    static CommonSettingGuild Rules => VeltoCommonSetting.guild;

    /// <summary>What he has filled in, until there is a guild: a name that is refused costs only itself.</summary>
    GuildEditData? _filledIn;

    protected override async Routine OnLoadContent()
    {
        Publish(new GuildTitleChangeEvent { title = I18nHelper.Get("GUILD_TITLE_GUILD") });
        Publish(new GuildTitleActiveEvent { isActiveTitle = true });
        // It also brings the time of the last leave, which the checks below need.
        var (isLoaded, guild) = await Ask<IGuildData?>((done, fail) => GuildWork.ExecuteGetUserGuild(done, fail, OnMissionComplete));
        if (!isLoaded)
            return;
        if (guild is not null)
        {
            // A guild has taken him in while he looked at others.
            ReloadGuild();
            return;
        }
        var isEnabled = WorkManager.UserPointDataManager.GetCurrentRank() >= Rules.CREATE_CONDITION_RANK;
        ContentData = new GuildMenuData { CreateEnabled = isEnabled, SearchEnabled = isEnabled };
    }

    protected override void OnContentBack() => GoHome();

    protected override void ChangeGuildContent(GuildContentViewModel viewModel, Type type)
    {
        if (type == typeof(GuildCreatePopupViewModel))
            CreateGuild();
        else if (type == typeof(GuildSearchViewModel))
            SearchGuild(type);
        else
            base.ChangeGuildContent(viewModel, type);
    }

    void CreateGuild()
    {
        if (!GuildDataManager.IsRejoinEnabled())
            ShowForbiddenPopup();
        else if (WorkManager.UserPointDataManager.GetCurrentGold() < Rules.CREATE_COST_GOLD)
            ShowNoTitlePopup(I18nHelper.Get("GUILD_SHORT_COST", Rules.CREATE_COST_GOLD));
        else
            ShowCreatePopup();
    }

    void SearchGuild(Type type)
    {
        if (GuildDataManager.IsRejoinEnabled())
            ChangeGuildContent(type);
        else
            ShowForbiddenPopup();
    }

    void ShowCreatePopup()
    {
        var emblems = GuildWork.GetEmblemCellDataList("");
        if (emblems is [var first, ..])
            first.isSelected = true;
        PopupRequests.PublishPopup<GuildCreatePopupViewModel>(
            Kernel,
            (popup, _) =>
            {
                popup.Id = nameof(GuildCreatePopupViewModel);
                popup.EditData =
                    _filledIn
                    ?? new()
                    {
                        editMode = GuildEditData.EditMode.CREATE,
                        emblems = emblems,
                        description = I18nHelper.Get("GUILD_CREATE_DEFAULT"),
                        isEditNameEnabled = true,
                        taxRate = Rules.INIT_TAX_RATE,
                    };
            },
            onClose: (popup, canceled) =>
            {
                _filledIn = canceled ? null : popup.EditData;
                if (!canceled)
                    ShowConfirmPopup(GuildOf(popup.EditData!));
            }
        );
    }

    static GuildData GuildOf(GuildEditData edited) =>
        new()
        {
            Name = edited.name,
            Description = edited.description,
            Emblem = WorkManager.EmblemDataManager.GetData(edited.emblemId),
            AutoApprove = edited.isAutoApprove,
            TaxRate = edited.taxRate,
            Level = 1,
            RegularMemberCount = 1,
        };

    void ShowConfirmPopup(IGuildData guild) =>
        PopupRequests.PublishPopup<GuildCreateConfirmPopupViewModel>(
            Kernel,
            (popup, _) =>
            {
                popup.Id = nameof(GuildCreateConfirmPopupViewModel);
                popup.FollowsAnswer = true;
                popup.Guild = guild;
            },
            onClose: (_, canceled) =>
            {
                if (!canceled)
                    StartRoutine(ExecuteCreateGuild(guild));
            }
        );

    async Routine ExecuteCreateGuild(IGuildData guild)
    {
        var isCreated = await Call(
            (done, fail) =>
                GuildWork.ExecuteCreateGuild(
                    guild.Name,
                    guild.Description,
                    guild.EmblemId,
                    guild.AutoApprove,
                    guild.TaxRate,
                    _ => done(),
                    fail,
                    OnMissionComplete
                )
        );
        if (!isCreated)
            return;
        _filledIn = null;
        ShowNoTitlePopup(I18nHelper.Get("GUILD_CREATE_SUCCESS"), () => ChangeGuildContent(typeof(GuildTopViewModel)));
    }
}
