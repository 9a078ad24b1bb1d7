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

    void LoadPresentsFromWork(PresentListViewModel list, bool isRefresh)
    {
        if (isRefresh)
            list.Presents.RemoveAll();
        list.Append(Work.GetLastLoadedPresentTabData(list.TabType));
        GetViewModel<PresentListContentViewModel>()?.IsRefresh = true;
    }

    protected override void LoadPresentsList(PresentListViewModel viewModel)
    {
        LoadPresentsFromWork(viewModel, true);
        viewModel.IsTabSwitch = false;
    }

    protected override void RequestPresentListPage(PresentListViewModel viewModel)
    {
        if (!viewModel.IsLoadComplete)
            Fetch(viewModel, viewModel.CurrentPage + 1, isRefresh: false);
    }

    void PresentFilterChangeEventHandler(PresentFilterChangeEvent change)
    {
        change.presentListViewModel.Filter = change.filter;
        Fetch(change.presentListViewModel, 0, isRefresh: true);
    }

    void Fetch(PresentListViewModel list, int page, bool isRefresh)
    {
        this.PublishDisableInteractableEvent();
        Work.ExecuteGetPresentList(
            list.TabType,
            page,
            list.Filter,
            () =>
            {
                LoadPresentsFromWork(list, isRefresh);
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
            (onSuccess, onFail) =>
                Work.ExecuteOpenPresent(viewModel.TabType, viewModel.Filter, arg.PresentId, onSuccess, onFail, OnMissionComplete),
            () => Work.ProvidedPresent,
            reward
        );
    }

    void PresentReceivePackageEventHandler(PresentReceivePackageEvent request)
    {
        var list = request.vm;
        List<IUserPresentData> drinks = [.. list.Presents.Where(static present => StaminaOf(present.Reward) > 0)];
        Receive(
            list,
            drinks.Sum(static present => StaminaOf(present.Reward)),
            (onSuccess, onFail) => Work.ExecutePackageOpenPresent(list.TabType, list.Filter, onSuccess, onFail, OnMissionComplete),
            Result
        );

        // The answer tells of everything but stamina: that is what the list has no more.
        IUserOpenedPresentData? Result()
        {
            var left = list.Presents.Select(static present => present.PresentId).ToHashSet();
            var stamina = drinks.Where(present => !left.Contains(present.PresentId)).Sum(static present => StaminaOf(present.Reward));
            if (stamina > 0 && Work.ProvidedPackagePresent is UserOpenedPresentData opened)
                opened.Stamina = new UserOpenedPresentCategoryData { Quantity = stamina };
            return Work.ProvidedPackagePresent;
        }
    }

    static int StaminaOf(IReward? reward) => reward is { RewardType: RewardType.POINT, PointType: PointType.STAMINA } ? reward.Quantity : 0;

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
        LoadPresentsFromWork(list, true);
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
            },
            false,
            null
        );

    // A present that is gone on the server must not stay in the list.
    void OnFailed(ErrorData error, PresentListViewModel list) =>
        this.ShowApiError(
            error,
            ApiErrorUtility.IsDoAnyProcessingActionError(error, "present.invalid_present_id") ? () => Fetch(list, 0, isRefresh: true) : null
        );
}
