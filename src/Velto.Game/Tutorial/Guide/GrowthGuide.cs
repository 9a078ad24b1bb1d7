using static Velto.TutorialView;

namespace Velto;

/// <summary>The three things that Tibb does in the lessons of growth: he talks, points and waits, or points and lets go.</summary>
/// <remarks>
/// A lesson lies on the object of the view that it guides (<c>@WeaponEnhanceTutorialView</c> in its layout) and outside the first day removes itself.
/// Taps are blocked except on what he points at. Without a button to point at, the lesson ends and its step stays as it is.
/// </remarks>
public abstract class GrowthGuide : Component
{
    protected static TutorialView Guide => Instance!;

    // The last of the lessons begins when its step counts as done already.
    protected static bool IsForced => Instance?.Tutorial?.Progress is >= TutorialProgress.ENHANCE and <= TutorialProgress.DECK_EDIT;

    protected override void OnWake()
    {
        if (IsForced)
            Hook();
        else
            Destroy();
    }

    /// <summary>Asks the view to tell when the lesson can begin.</summary>
    protected abstract void Hook();

    protected static bool IsAt(TutorialEnhanceProgress step) => Guide.Tutorial?.EnhanceProgress == step;

    protected static async Routine Talk(params string[] keys)
    {
        Guide.BlockAllTap();
        await Guide.Say(keys);
    }

    /// <summary>Ends when the button has been tapped. False when there is none.</summary>
    protected static async Routine<bool> Point(ArrowDirection direction, VeltoButtonBase? target, string missing)
    {
        if (target.Live is null)
        {
            Log.Error(missing);
            return false;
        }
        var isTapped = false;
        Guide.ShowArrow(direction, target, () => isTapped = true);
        Guide.UnBlockAllTap();
        await Wait.Until(() => isTapped);
        Guide.HideArrow();
        Guide.BlockAllTap();
        return true;
    }

    /// <summary>The same for a button whose tap leads to another view, and with it to another lesson, which can begin within the tap.</summary>
    /// <param name="next">What that lesson waits for.</param>
    protected static void Leave(ArrowDirection direction, VeltoButtonBase? target, string missing, TutorialEnhanceProgress next)
    {
        if (target.Live is null)
        {
            Log.Error(missing);
            return;
        }
        Guide.ShowArrow(direction, target, Follow);
        Guide.UnBlockAllTap();

        void Follow()
        {
            Guide.HideArrow();
            Guide.BlockAllTap();
            Guide.ExecuteSetEnhanceProgress(next);
        }
    }
}
