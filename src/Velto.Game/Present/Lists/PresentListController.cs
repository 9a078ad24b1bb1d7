namespace Velto;

/// <summary>Takes presents out of the box and keeps the lists in step with it.</summary>
public class PresentListController : PresentListControllerBase
{
    static PresentWork Work => WorkManager.PresentWork;

    public override void Setup()
    {
        base.Setup();
        OnEvent<PresentFilterChangeEvent>().Subscribe(PresentFilterChangeEventHandler);
        OnEvent<PresentReceivePackageEvent>().Subscribe(PresentReceivePackageEventHandler);
    }

    void LoadPresentsFromWork(PresentListViewModel list)
    {
        list.Show(Work.GetLastLoadedPresentTabData(list.TabType));
        GetViewModel<PresentListContentViewModel>()?.IsRefresh = true;
    }

    protected override void LoadPresentsList(PresentListViewModel viewModel)
    {
        LoadPresentsFromWork(viewModel);
        viewModel.IsTabSwitch = false;
    }

    protected override void RequestPresentListPage(PresentListViewModel viewModel)
    {
        if (!viewModel.IsLoadComplete)
            Fetch(viewModel, viewModel.CurrentPage + 1, viewModel.Filter);
    }

    void PresentFilterChangeEventHandler(PresentFilterChangeEvent change) => Fetch(change.presentListViewModel, 0, change.filter);

    void Fetch(PresentListViewModel list, int page, PresentFilter? filter)
    {
        this.PublishDisableInteractableEvent();
        Work.ExecuteGetPresentList(
            list.TabType,
            page,
            filter,
            () =>
            {
                LoadPresentsFromWork(list);
                this.PublishEnableInteractableEvent();
            },
            error => OnFailed(error, list),
            OnMissionComplete
        );
    }

    protected override void ReceivePresent(PresentListViewModel viewModel, IUserPresentData arg)
    {
        if (arg.Reward is not { } reward)
            return;
        Receive(
            viewModel,
            StaminaOf(reward),
            (onSuccess, onFail) => Work.ExecuteOpenPresent(arg.PresentId, onSuccess, onFail, OnMissionComplete),
            () => Work.ProvidedPresent,
            reward
        );
    }

    void PresentReceivePackageEventHandler(PresentReceivePackageEvent request)
    {
        var list = request.vm;
        var now = DateUtils.Now();
        List<IUserPresentData> drinks =
        [
            .. list.Presents.Where(present => StaminaOf(present.Reward) > 0 && DateUtils.WithIn(now, 0, present.Term)),
        ];
        Receive(
            list,
            drinks.Sum(static present => StaminaOf(present.Reward)),
            (onSuccess, onFail) => Work.ExecutePackageOpenPresent(list.TabType, onSuccess, onFail, OnMissionComplete),
            Result
        );

        // The answer tells of everything but stamina: that is what the list has no more.
        IUserOpenedPresentData? Result()
        {
            var left = list.Presents.Select(static present => present.PresentId).ToHashSet();
            var drunk = drinks.FindAll(present => !left.Contains(present.PresentId));
            if (Work.ProvidedPackagePresent is UserOpenedPresentData opened)
                opened.Stamina = new UserOpenedPresentCategoryData
                {
                    Quantity = drunk.Sum(static present => StaminaOf(present.Reward)),
                    IsUpperLimit = drunk.Count < drinks.Count,
                };
            return Work.ProvidedPackagePresent;
        }
    }

    static int StaminaOf(IReward? reward) => WorkManager.RewardDataManager.GetStamina([reward]);

    // Taps stay blocked until the list is up to date again: nothing can be taken out twice.
    void Receive(
        PresentListViewModel list,
        int stamina,
        Action<Action, OnFail> call,
        Func<IUserOpenedPresentData?> result,
        IReward? only = null
    )
    {
        if (stamina > 0)
            this.CheckMaxStamina(stamina, Start);
        else
            Start();

        void Start() => StartRoutine(Open(list, call, result, only));
    }

    async Routine Open(PresentListViewModel list, Action<Action, OnFail> call, Func<IUserOpenedPresentData?> result, IReward? only)
    {
        if (!await Call(call, error => OnFailed(error, list)))
            return;
        LoadPresentsFromWork(list);
        ShowReceivePresentResultPopup(result(), only);
    }

    void ShowReceivePresentResultPopup(IUserOpenedPresentData? present, IReward? only) =>
        PopupRequests.PublishPopup<PresentReceiveResultPopupViewModel>(
            Kernel,
            (popup, data) =>
            {
                data.Title = I18nHelper.Get("RECEIVE_RESULT");
                popup.Id = "PresentReceiveResultPopup";
                popup.ReceiveResult = present;
                popup.Reward = only;
            }
        );

    // A present that is gone on the server must not stay in the list.
    void OnFailed(ErrorData error, PresentListViewModel list) =>
        this.ShowApiError(
            error,
            ApiErrorUtility.IsDoAnyProcessingActionError(error, "present.invalid_present_id") ? () => Fetch(list, 0, list.Filter) : null
        );
}
