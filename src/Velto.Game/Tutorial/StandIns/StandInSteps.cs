using static Velto.GameState;
using static Velto.TutorialProgress;

namespace Velto;

/// <summary>Ends a step as its screen will, with the same calls and for a player who follows the guide.</summary>
/// <remarks>A screen that is written shows no page any more. Its lines here, its texts and its picture can go then; with the last one, this folder.</remarks>
/// <param name="onFailed">The player may try again.</param>
public class StandInSteps(Action onFailed)
{
    const string FIRST_SKILL = "skill-charge-mid-r-li-phy-12";

    public static readonly IReadOnlyDictionary<TutorialProgress, (string Kind, Func<StandInSteps, Routine> End)> All = new Dictionary<
        TutorialProgress,
        (string, Func<StandInSteps, Routine>)
    >
    {
        [EVOLVE_TREE] = ("LESSON", static steps => steps.Learn()),
    };

    static Kernel Kernel => Engine.Current.Kernel;
    static TutorialController Controller => Kernel.Container.Controller<TutorialController>()!;
    static OnMissionComplete Missions => Controller.AnnounceMission;
    static TutorialView Guide => TutorialView.Instance!;
    static WorkManager Work => ServiceContainer.WorkManager;

    async Routine Learn()
    {
        var (weapon, node) = FirstLesson();
        Work.WeaponSkillTreeWork.Init(weapon.UserWeaponId);
        await Call((done, failed) => Work.WeaponSkillTreeWork.Execute(node, done, failed, Missions, EVOLVE_TREE));
        await GoOn(OutGameContentsType.Deck);
    }

    /// <summary>The weapon and the place in its tree that the guide points at.</summary>
    static (IUserWeaponData Weapon, int Node) FirstLesson() =>
        (
            from weapon in Works.UserWeaponDataManager.GetAllDataList()
            from node in Works.UserWeaponDataManager.GetSkillTreeList(weapon.WeaponId, null)
            where node.Skill?.SkillId == FIRST_SKILL
            select (weapon, node.TreeNodeId)
        ).First();

    static async Routine GoOn(OutGameContentsType content)
    {
        Kernel.Events.Publish(new SetTutorialProgressEvent());
        await Praise();
        Kernel.Events.Publish(new ContentChangeEvent { content = content });
    }

    static async Routine Praise()
    {
        Guide.ShowSuccess();
        await Wait.Seconds(1.6f);
        Guide.DisableView();
    }

    /// <summary>Ends when the call has succeeded, at once or repeated; never after a failure for good.</summary>
    async Routine Call(Action<Action, OnFail> call)
    {
        Controller.PublishConnectingStartEvent();
        await Answer.To(done => call(done, error => Controller.ShowErrorAndStay(error, onFailed)));
        Controller.PublishConnectingEndEvent();
    }
}
