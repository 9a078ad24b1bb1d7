using R3;
using static Velto.TutorialView;

namespace Velto;

/// <summary>Tibb at the skill tree: has the polished sword chosen, shows its tree, and points at the first skill.</summary>
public class SkillTreeTutorialView : GrowthGuide
{
    SkillTreeView _skillTreeView = null!;

    protected override void Hook()
    {
        _skillTreeView = Object.Get<SkillTreeView>()!;
        _skillTreeView.OnStartTutorial = OnStartTutorial;
        _skillTreeView.On3DContentStart = OnStart3DContent;
        // A call that is refused leaves the skill unlearnt: he points at it again.
        Engine
            .Current.Kernel.Events.OnEvent<SkillTreeActionTypeChangeEvent>()
            .Where(static changed => changed.Type == SkillTreeActionType.COMPLETE_CANCEL)
            .Subscribe(_ => Run(SelectSkillNode()))
            .EndWith(this);
    }

    public void OnStartTutorial() => Run(SelectThumbnail());

    async Routine SelectThumbnail()
    {
        _skillTreeView.DisableScroll();
        await Talk("TUTORIAL_EVOLVE_TREE_0", "TUTORIAL_EVOLVE_TREE_1");
        if (await Point(ArrowDirection.DOWN, _skillTreeView.TutorialWeaponThumb, "ThumbButton is null"))
            await Point(ArrowDirection.DOWN, _skillTreeView.TutorialOkButton, "OKButton is null");
    }

    public void OnStart3DContent() => Run(_OnStart3DContent());

    async Routine _OnStart3DContent()
    {
        await Talk("TUTORIAL_EVOLVE_TREE_2");
        await Talk("TUTORIAL_EVOLVE_TREE_3");
        await SelectSkillNode();
    }

    async Routine SelectSkillNode()
    {
        Guide.BlockAllTap();
        await Answer.To(_skillTreeView.TargetingSkillNode);
        Leave(ArrowDirection.DOWN, _skillTreeView.SkillNodeButton, "SkillNodeButton is null", TutorialEnhanceProgress.EVOLVE_TREE_CONFIRM);
    }
}
