namespace Velto;

/// <summary>One page of the result. It waits beyond the right edge until its turn comes.</summary>
public abstract class ResultContentBase : Component
{
    protected InGameResult _parent => Object.GetAbove<InGameResult>()!;
    public SceneObject CachedTr => Object;

    /// <summary>Set by <see cref="SetUp"/> when there is nothing to show.</summary>
    public bool IsSkip { get; protected set; }

    protected override void OnFirstFrame()
    {
        DisablePosition();
        Object.Active = false;
    }

    /// <summary>Brings what still moves to its end; a page that has finished takes it as the sign to go on.</summary>
    public abstract void OnTapScreen();

    public abstract void SetUp(BattleResultData resultData);

    /// <summary>Plays the page, and ends when the next one may come.</summary>
    public abstract Routine StartResult();

    public abstract Routine Hide();

    public abstract Routine SkipEffect();

    public virtual void OnQuestListButtonTapped() { }

    public void DisablePosition() => Object.Offset = new(Screen.Size.X, 0);

    public void ReadyPosition() => Object.Offset = Vector2.Zero;

    /// <summary>Lets taps through to the screen behind, except on buttons and on areas that are made for them.</summary>
    public void SetIgnoreRaycastTargetInChindren()
    {
        foreach (var graphic in Object.AllBelow<Graphic>(inactive: true))
            if (graphic is not (HitArea or TouchArea) && !graphic.Object.HasComponent<VeltoButtonBase>())
                graphic.Hittable = false;
    }

    /// <summary>Starts one routine for each item, a pause apart, and ends when all have.</summary>
    protected static async Routine OneAfterAnother<T>(IEnumerable<T> cells, float pause, Func<T, Routine> play)
        where T : Component
    {
        List<Routine> started = [];
        foreach (var cell in cells)
        {
            started.Add(cell.Run(play(cell)));
            await Wait.Seconds(pause);
        }
        await Wait.Until(() => started.TrueForAll(static routine => routine.IsEnded));
    }
}
