namespace Velto;

/// <summary>Tibb at the skill tree: has the polished sword chosen, shows its tree, and points at the first skill.</summary>
public class SkillTreeTutorialView : Component
{
    SkillTreeView _skillTreeView = null!;

    static TutorialView Guide => TutorialView.Instance!;

    protected override void OnWake()
    {
        if (TutorialView.Instance?.IsForceTutorial() != true)
        {
            Destroy();
            return;
        }
        _skillTreeView = Object.Get<SkillTreeView>()!;
        _skillTreeView.OnStartTutorial = OnStartTutorial;
        _skillTreeView.On3DContentStart = OnStart3DContent;
    }

    public void OnStartTutorial()
    {
        if (Guide.IsForceTutorial())
            Run(SelectThumbnail());
    }

    public void OnStart3DContent() => Run(_OnStart3DContent());

    async Routine SelectThumbnail()
    {
        _skillTreeView.DisableScroll();
        await Guide.Say("TUTORIAL_EVOLVE_TREE_0", "TUTORIAL_EVOLVE_TREE_1");
        if (await PointAt(_skillTreeView.TutorialWeaponThumb, "ThumbButton is null"))
            await PointAt(_skillTreeView.TutorialOkButton, "OKButton is null");
    }

    async Routine _OnStart3DContent()
    {
        Guide.UnBlockAllTap();
        await Guide.Say("TUTORIAL_EVOLVE_TREE_2");
        Guide.BlockAllTap();
        await Guide.Say("TUTORIAL_EVOLVE_TREE_3");
        Guide.BlockAllTap();
        await Answer.To(_skillTreeView.TargetingSkillNode);
        if (await PointAt(_skillTreeView.SkillNodeButton, "SkillNodeButton is null"))
            Guide.ExecuteSetEnhanceProgress(TutorialEnhanceProgress.EVOLVE_TREE_CONFIRM);
    }

    /// <summary>Only the target can be tapped; false when it is missing.</summary>
    static async Routine<bool> PointAt(VeltoButtonBase? target, string error)
    {
        if (target.Live is null)
        {
            Log.Error(error);
            return false;
        }
        await Answer.To(tapped =>
        {
            Guide.ShowArrow(TutorialView.ArrowDirection.DOWN, target, tapped);
            Guide.UnBlockAllTap();
        });
        Guide.HideArrow();
        Guide.BlockAllTap();
        return true;
    }
}
