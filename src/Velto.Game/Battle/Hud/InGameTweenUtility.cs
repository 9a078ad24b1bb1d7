namespace Velto;

/// <summary>Slides and scales the panels and buttons of the HUD by the battle's tempo settings.</summary>
public static class InGameTweenUtility
{
    public static void TweenAnchorPos(SceneObject? target, Vector2 goal, TweenInfo info, Action? onComplete = null)
    {
        if (target == null)
            return;
        Tween.Stop(target);
        Then(target.MoveTo(goal, info.duration, info.ease).Delay(info.delay), onComplete);
    }

    public static void TweenScale(SceneObject? target, float goal, TweenInfo info, Action? onComplete = null)
    {
        if (target == null)
            return;
        Tween.Stop(target);
        Then(target.ScaleTo(goal, info.duration, info.ease).Delay(info.delay), onComplete);
    }

    /// <summary>The buttons of the fan start one after the other.</summary>
    public static void ChargeSkillButton(
        int index,
        SceneObject? target,
        Vector2 moveGoal,
        float scaleGoal,
        TweensInfo move,
        TweensInfo scale
    )
    {
        if (target == null)
            return;
        Tween.Stop(target);
        target.MoveTo(moveGoal, move.duration, move.ease).Delay(DelayOf(index, move));
        target.ScaleTo(scaleGoal, scale.duration, scale.ease).Delay(DelayOf(index, scale));
    }

    public static void LabyrinthChargeSkillButton(
        int index,
        SceneObject? target,
        float scaleGoal,
        TweensInfo scale,
        Action? onComplete = null
    )
    {
        if (target == null)
            return;
        Tween.Finish(target);
        Then(target.ScaleTo(scaleGoal, scale.duration, scale.ease).Delay(DelayOf(index, scale)), onComplete);
    }

    /// <param name="complete">They jump to their ends first.</param>
    public static void KillAllTweens(bool complete, params object?[]? targets)
    {
        foreach (var target in targets?.OfType<object>() ?? [])
            if (complete)
                Tween.Finish(target);
            else
                Tween.Stop(target);
    }

    /// <param name="complete">Their callbacks run.</param>
    public static void CompleteAllTweens(bool complete, params object?[]? targets)
    {
        foreach (var target in targets?.OfType<object>() ?? [])
            if (complete)
                Tween.Finish(target);
            else
                Tween.FinishSilently(target);
    }

    static float DelayOf(int index, TweensInfo info) => info.baseDelay + index * info.intervalDelay;

    static void Then(Tween tween, Action? onComplete)
    {
        if (onComplete is not null)
            tween.OnDone(onComplete);
    }
}
