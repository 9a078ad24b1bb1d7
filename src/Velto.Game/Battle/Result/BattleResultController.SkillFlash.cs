namespace Velto;

// A weapon has learnt a skill. When it knew one already, the player chooses, confirms, and the server is told.
public partial class BattleResultController
{
    BattleResultSkillFlashPopupViewModel? SkillFlashPopup => Kernel.Container.Manager<BattleResultSkillFlashPopupViewModel>().Last;

    protected override void ShowBattleResultSkillFlashPopup(BattleResultViewModel viewModel)
    {
        var popup = Kernel.Create<BattleResultSkillFlashPopupViewModel>()!;
        popup.BattleResultData = viewModel.BattleResultData;
        popup.StartBattleResultData = viewModel.StartBattleResultData;
        popup.OnPopupClosed.Subscribe(isCanceled =>
        {
            if (isCanceled)
                ShowBattleResultNotOverwriteSkillFlashConfirmPopup(viewModel);
            else if (popup.Flash.IsOverwrite)
                ShowBattleResultOverWriteSkillFlashConfirmPopup(viewModel);
            else if (viewModel.StartBattleResultData is not null)
                viewModel.ExecuteBattleResultComplete();
        });
        ShowUntilFinished(viewModel, popup, popup.IsFinishSkillFlashPopupProperty, "SKILL_FLASH");
    }

    protected override void ShowBattleResultOverWriteSkillFlashConfirmPopup(BattleResultViewModel viewModel) =>
        ConfirmSkillFlash("BATTLE_RESULT_OVERWRITE_CONFIRM_POPUP_DESC", isOverwrite: true);

    protected override void ShowBattleResultNotOverwriteSkillFlashConfirmPopup(BattleResultViewModel viewModel) =>
        ConfirmSkillFlash("BATTLE_RESULT_NOT_OVERWRITE_CONFIRM_POPUP_DESC", isOverwrite: false);

    void ConfirmSkillFlash(string questionKey, bool isOverwrite)
    {
        if (SkillFlashPopup is not { } popup)
            return;
        PublishSimplePopup(
            (question, data) =>
            {
                question.FollowsAnswer = true;
                data.Title = I18nHelper.Get("CONFIRM");
                data.BodyText = I18nHelper.Get(questionKey);
                data.ButtonType = PopupFooterButtonType.CONFIRM_OK;
            },
            onClose: isCanceled =>
            {
                if (!isCanceled)
                    OverwriteSkillFlash(popup, isOverwrite, () => popup.IsFinishSkillFlashPopup = true);
            }
        );
    }

    void OverwriteSkillFlash(BattleResultSkillFlashPopupViewModel popupVm, bool isOverwrite, Action onComplete)
    {
        // After a restart there are no pages: the decision ends the result.
        if (GetViewModel<BattleResultViewModel>() is { StartBattleResultData: not null } result)
        {
            this.PublishLoadingStartEvent(LoadingType.DOWNLOAD);
            onComplete += result.ExecuteBattleResultComplete;
            onComplete += () => this.PublishLoadingEndEvent();
        }
        if (popupVm.Flash is { Weapon.UserWeaponId: { Length: > 0 } weaponId, Skill.SkillId: { Length: > 0 } skillId })
            StartRoutine(Store(weaponId, skillId));
        else
            onComplete();

        async Routine Store(string weaponId, string skillId)
        {
            await Wait.Until(() => BattleWork is not null);
            if (await Answer.Of<bool>(done => BattleWork!.OverwriteSkillFlash(weaponId, skillId, isOverwrite, done)))
                onComplete();
        }
    }
}
