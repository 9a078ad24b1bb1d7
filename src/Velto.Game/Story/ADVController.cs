namespace Velto;

/// <summary>Tells the server of a story that has ended, shows what it brought, and hands back to whoever opened it.</summary>
public class ADVController : ADVControllerBase
{
    const string TooLate = "condition.time.after_end";

    static AdvWork Work => WorkManager.AdvWork;

    // The last failure has a way out of its own, which the opener's must not cross.
    bool _isLeaving;

    public ADVViewModel? ADV => ADVViewModelManager.First;

    protected override async Routine OnLoadContent()
    {
        if (ADV is { } story)
        {
            var opened = story.InitSubContentData as ADVInitSubContentData;
            story.OnComplete = opened?.onADVComplete ?? BackToHome;
            story.ADVId = opened?.advId;
        }
        await Wait.Frame;
    }

    protected override void ContentBack(ContentViewModel viewModel) => (viewModel as ADVViewModel)?.IsBackButtonPressed = true;

    protected override void ADVLoadProgress(ADVViewModel viewModel, float arg)
    {
        if (!viewModel.IsLoading)
        {
            this.PublishLoadingStartEvent(LoadingType.DOWNLOAD, TipsCategory.OTHER, null, I18nHelper.Get("ADV_READY_STORY"));
            viewModel.IsLoading = true;
        }
        Publish(new GenericProgressEvent { ratio = arg });
        if (arg < 1)
            return;
        this.PublishLoadingEndEvent();
        viewModel.IsLoading = false;
    }

    // Nothing is recorded. On the first day the opener would count the step as done, so the way out is the title there.
    protected override void ADVLoadFailed(ADVViewModel viewModel)
    {
        if (viewModel.IsLoading)
            ADVLoadProgress(viewModel, 1);
        PopupRequests.Alert(
            Kernel,
            I18nHelper.Get("ADV_UNREADABLE"),
            PopupFooterButtonType.OK,
            _ =>
            {
                if (TutorialVM?.Progress < TutorialProgress.END)
                    LoadTitleScene();
                else
                    viewModel.OnComplete?.Invoke();
            }
        );
    }

    protected override void ADVStoryComplete(ADVViewModel viewModel, bool arg) => StartRoutine(Complete(viewModel, arg));

    async Routine Complete(ADVViewModel story, bool isSkipped)
    {
        _isLeaving = false;
        if (await Call((done, fail) => Work.ExecuteReadADV(story.ADVId ?? "", isSkipped, done, fail, OnMissionComplete)))
            await ADVResultRewardPopup(Work.Result);
        Log.Info("[ADV] Completed End");
        if (!_isLeaving)
            story.OnComplete?.Invoke();
    }

    protected override void OnApiError(ErrorData? errorData)
    {
        var way = errorData is null ? null : ApiErrorUtility.GetErrorHandlingData(errorData);
        _isLeaving = way?.ErrorActionType is ErrorActionType.TO_TITLE or ErrorActionType.TO_APP_STORE or ErrorActionType.RELOAD_CONTENT;
        if (way?.ErrorCode != TooLate)
        {
            this.ShowApiError(errorData);
            return;
        }
        // Its usual way out would tell the same story again.
        ClearStashedPopup();
        PopupRequests.Alert(
            Kernel,
            ApiErrorUtility.GetVeltoErrorCodeToCreateMessage(way, errorData?.ErrorResponse),
            PopupFooterButtonType.OK,
            _ => LoadTitleScene(),
            way.ErrorTitleFormatType == ErrorTitleFormatType.HIDE ? SimplePopupType.SIMPLE_NO_TITLE : SimplePopupType.SIMPLE_CAUTION
        );
    }

    // ---- what the story has brought

    async Routine ADVResultRewardPopup(ADVResult? result)
    {
        if (result?.CharacterSkill is { } skill)
            await Answer.To(closed => ShowSkillGetPopup(skill, closed));
        foreach (var reward in result?.Rewards ?? [])
            await Answer.To(closed => ShowRewardPopup(reward, closed));
    }

    void ShowRewardPopup(IReward reward, Action closed)
    {
        switch (RewardLook.Of(reward).News)
        {
            case RewardNews.GAIN:
                ShowRewardGetPopup(reward, closed);
                break;
            case RewardNews.CHANGED_PERSON:
                ShowRewardChangeCharacterPopup(reward, closed);
                break;
            case RewardNews.EMBLEM:
                this.ShowEmblemRewardPopup(reward, closed);
                break;
        }
    }

    public void ShowSkillGetPopup(ADVCharacterSkillResult skillResult, Action? closeCallback) =>
        PublishSimplePopup(
            (_, data) =>
            {
                data.SimplePopupType = SimplePopupType.SIMPLE_TITLE;
                data.Title = I18nHelper.Get("GET_SKILL_TITLE");
                data.BodyText = I18nHelper.Get("GET_SKILL_DESCRIPTION", skillResult.Character?.Name, skillResult.Skill?.Name);
                data.ButtonType = PopupFooterButtonType.OK;
            },
            onClose: _ => closeCallback?.Invoke()
        );

    public void ShowRewardGetPopup(IReward reward, Action? closeCallback) =>
        PopupRequests.PublishPopup<RewardGetPopupViewModel>(
            Kernel,
            (popup, data) =>
            {
                data.ButtonType = PopupFooterButtonType.OK;
                popup.RewardData = reward;
            },
            onClose: (_, _) => closeCallback?.Invoke()
        );

    public void ShowRewardChangeCharacterPopup(IReward reward, Action? closeCallback) =>
        PopupRequests.PublishPopup<RewardChangeCharacterPopupViewModel>(
            Kernel,
            (popup, data) =>
            {
                data.Title = I18nHelper.Get("ADV_CHANGE_CHARACTER_TITLE");
                popup.Before = reward.BeforeCharacter;
                popup.After = reward.Character;
            },
            onClose: (_, _) => closeCallback?.Invoke()
        );
}
