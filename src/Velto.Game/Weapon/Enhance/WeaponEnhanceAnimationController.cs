/*
 * Supplies the view with the result of an enhancement, opens the popups that explain it and picks
 * the next screen. The view asks for the data first, plays its logo and then calls for the result
 * popup. When that popup closes, a risen skill sends control back to the view for a second logo
 * and popup; otherwise GoOn decides at once. The close of the second popup ends in GoOn as well,
 * which leads to the skill tree, to the hint about liberation or back to the first step.
 */
namespace Velto;

/// <summary>Leads from the result to the skills that rose, and then to where the player wants to go with his weapon.</summary>
public class WeaponEnhanceAnimationController : WeaponEnhanceAnimationControllerBase
{
    /// <summary>
    /// Reads the Work anew at each use and asserts that a result is there. The view keeps to this
    /// by starting the chain of popups only when its AnimationData is not null.
    /// </summary>
    static CultivationAnimationData Result => WorkManager.WeaponEnhanceWork.AnimationData!;

    protected override void WeaponEnhanceAnimationDataReload(WeaponEnhanceAnimationViewModel viewModel)
    {
        // The data goes in before the flag, because the view reads AnimationData as soon as
        // IsReloaded turns true.
        viewModel.AnimationData = WorkManager.WeaponEnhanceWork.AnimationData;
        viewModel.IsReloaded = true;
        this.PublishConnectingEndEvent();
    }

    protected override void WeaponEnhanceShowResultPopup(WeaponEnhanceAnimationViewModel viewModel) =>
        PopupRequests.PublishPopup<WeaponEnhanceResultPopupViewModel>(
            Kernel,
            (popup, frame) =>
            {
                frame.ButtonType = PopupFooterButtonType.OK;
                popup.Id = "WeaponEnhanceResultPopup";
                popup.AnimationData = viewModel.AnimationData;
                popup.IsLiberatableWeapon = CheckLiberatableWeapon(Result.beforeWeaponData, Result.afterWeaponData);
            },
            onClose: (popup, _) =>
            {
                // With a risen skill the choices of this popup are not acted on here. The flag
                // starts the second logo, and the popup after it works out the liberation anew and
                // brings its own wish for the tree.
                if (Result.skillUp)
                    viewModel.IsSkillUpResultShow = true;
                else
                    GoOn(popup.IsTransitionEvolveTree, popup.IsLiberatableWeapon);
            }
        );

    protected override void WeaponEnhanceShowSkillUpResultPopup(WeaponEnhanceAnimationViewModel viewModel) =>
        PopupRequests.PublishPopup<WeaponEnhanceSkillUpResultPopupViewModel>(
            Kernel,
            (popup, frame) =>
            {
                frame.ButtonType = PopupFooterButtonType.OK;
                popup.Id = "WeaponEnhanceSkillUpResultPopup";
                popup.AnimationData = viewModel.AnimationData;
                popup.IsLiberatableWeapon = CheckLiberatableWeapon(Result.beforeWeaponData, Result.afterWeaponData);
            },
            onClose: (popup, _) => GoOn(popup.IsTransitionEvolveTree, popup.IsLiberatableWeapon)
        );

    /// <summary>Whether this very step has made the weapon ready to be set free.</summary>
    static bool CheckLiberatableWeapon(IUserWeaponData before, IUserWeaponData? after)
    {
        // Comparing the level before and after limits the hint to the step that reaches the top.
        // With a maximum of 80, going from 78 to 80 passes, while a weapon that was at 80 already
        // fails on the first of the two level checks.
        var limits = VeltoCommonSetting.weapon;
        return after is not null
            && WorkManager.WeaponLiberateWork.IsLiberationWeapon(after.WeaponId)
            && after.Liberation < limits.MAX_LIBERATION
            && after.LimitBreak >= limits.MAX_LIMIT_BREAK
            && before.Level < before.MaxLevel
            && after.Level == after.MaxLevel;
    }

    /// <summary>
    /// The wish for the tree wins over the hint about liberation, so a player who asked for the
    /// tree does not see the hint even if the weapon is ready for it.
    /// </summary>
    void GoOn(bool toEvolveTree, bool isLiberatable)
    {
        if (toEvolveTree)
            TransitionEvolveTree(Result.beforeWeaponData.UserWeaponId);
        else if (isLiberatable)
            OpenPopupForLiberateInduction();
        else
            StartRoutine(GoToTop());
    }

    void TransitionEvolveTree(string weaponId) =>
        Publish(
            new ContentChangeEvent
            {
                content = OutGameContentsType.SkillTree,
                nextSubContentData = new WeaponCultivationSubcontentData { userWeaponId = weaponId },
            }
        );

    void OpenPopupForLiberateInduction() =>
        PublishSimplePopup(
            static (_, data) =>
            {
                data.Title = I18nHelper.Get("WEAPON_LIBERATE");
                data.BodyText = I18nHelper.Get("WEAPON_LIBERATE_INDUCTION_TEXT");
                data.ButtonType = PopupFooterButtonType.OK;
            },
            onClose: _ => StartRoutine(GoToTop())
        );

    async Routine GoToTop()
    {
        // The step changes a frame later, and so outside the callback of the popup that is
        // closing.
        await Wait.Frame;
        Publish(new WeaponEnhanceSubContentChangeEvent { Type = WeaponEnhanceSubContentType.TOP });
    }
}
