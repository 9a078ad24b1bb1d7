namespace Velto;

/// <summary>Leads from the choice of a weapon to its tree and back, and loads what the tree is made of.</summary>
public class SkillTreeController : SkillTreeControllerBase
{
    static WeaponSkillTreeWork Work => WorkManager.WeaponSkillTreeWork;
    static SkillTreeViewManager Scenery => SkillTreeViewManager.Instance;

    public SkillTreeViewModel? SkillTree => SkillTreeViewModelManager.Last;

    public override void Setup()
    {
        base.Setup();
        OnEvent<SkillTreeSubContentTypeChangeEvent>().Subscribe(SubContentTypeChangeEventHandler);
    }

    protected override Routine OnLoadContent()
    {
        StartRoutine(InitWork((SkillTree?.InitSubContentData as WeaponCultivationSubcontentData)?.userWeaponId ?? ""));
        this.PublishHideHeaderEvent();
        return base.OnLoadContent();
    }

    async Routine InitWork(string targetUserWeaponId)
    {
        Work.Init(targetUserWeaponId);
        if (await Work.WaitForIdle())
            SkillTree?.SkillTreeSelectBase = Kernel.Create<SkillTreeSelectBaseViewModel>();
    }

    void SubContentTypeChangeEventHandler(SkillTreeSubContentTypeChangeEvent changed)
    {
        if (SkillTree is not { } screen)
            return;
        if (changed.Type == SkillTreeSubContentType.WORLD_CONTENT)
            EnterTree(screen);
        else
            screen.SubContentType = changed.Type;
    }

    // ---- into the tree

    void EnterTree(SkillTreeViewModel screen)
    {
        var target = screen.SkillTreeSelectBase!.Target!;
        screen.SkillTree3DContent = Kernel.Create<SkillTree3DContentViewModel>();
        var nodes = screen.SkillTreeNodeList = Kernel.Create<SkillTreeNodeListViewModel>()!;
        nodes.SkillTreeNodes.Fill(Work.GetSkillTreeList(target.WeaponId, [.. target.SkillTreeIds ?? []]));
        nodes.Target = target;
        StartRoutine(LoadTree(screen, target));
    }

    async Routine LoadTree(SkillTreeViewModel screen, IUserWeaponData target)
    {
        Func<Routine>[] steps =
        [
            () => Scenery.BgTextureLoad(target.Attribute),
            () => Scenery.CrystalTextureLoad(target.Attribute),
            () => Scenery.MahojinTextureLoad(target.SkillTreeModelId),
            Scenery.LoadEffects,
            Scenery.LoadSoundEffects,
            static () => Answer.To(done => OutGameAudioManager.Instance.LoadBGM(OutGameAudioManager.SKILLTREE_BGM, done)),
        ];
        for (var i = 0; i < steps.Length; i++)
        {
            await steps[i]();
            LoadingVM?.GenericProgress = (i + 1f) / steps.Length;
        }
        screen.SubContentType = SkillTreeSubContentType.WORLD_CONTENT;
        this.PublishLoadingEndEvent();
    }

    // ---- and back

    protected override void BatckToSelectBase(SkillTreeViewModel viewModel)
    {
        if (SkillTree is not { SkillTreeSelectBase: { } selection, SkillTreeNodeList.Target: { } target })
            return;
        Work.SetTargetWeapon(target.UserWeaponId);
        selection.Target = Work.TargetWeapon;
        selection.Weapons.Fill(Work.TargetCandidateWeaponList);
        selection.IsReloaded = true;
        Publish(new SkillTreeSubContentTypeChangeEvent { Type = SkillTreeSubContentType.SELECT_BASE });
    }

    protected override void BackFromSkillTree(SkillTreeViewModel viewModel) =>
        Publish(new ContentChangeEvent { content = OutGameContentsType.CultivationMenu, state = ContentChangeState.START });

    protected override void ContentBack(ContentViewModel viewModel)
    {
        base.ContentBack(viewModel);
        SkillTree?.IsBackButtonPressed = true;
    }

    // ---- forgetting it

    protected override void SkillTreeShowResetPopup(SkillTreeViewModel viewModel)
    {
        if (SkillTree?.SkillTreeNodeList is not { } nodes || Kernel.Create<SkillTreeResetPopupViewModel>() is not { } popup)
            return;
        popup.Id = "SkillTreeResetPopup";
        popup.GoldCount = nodes.ResetBeforeGold = Work.GetCurrentGold();
        popup.Target = nodes.Target;
        popup.PopupData = new GenericPopupData { Title = I18nHelper.Get("SKIll_TREE_RESET_CONFIRM_TITLE") };
        Publish(new RequestPopupEvent { Popup = popup });
    }
}
