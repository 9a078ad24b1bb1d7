namespace Velto;

/// <summary>Base of the pages that slide in beside the map: each prepares itself unseen, and begins once it has arrived.</summary>
public class QuestSubContentBase : Component
{
    public bool IsPreloaded { get; set; }

    public virtual void Setup() { }

    /// <summary>Whoever slides a page in waits for <see cref="IsPreloaded"/>, so each must see to it that it is set.</summary>
    public virtual void Preload(Action? callback) { }

    protected void EndPreload(Action? callback)
    {
        IsPreloaded = true;
        callback?.Invoke();
    }

    public async Routine WaitForPreload() => await Wait.Until(() => IsPreloaded);

    public virtual void Show() { }

    public virtual void ShowAfter() { }

    public virtual void Hide() { }
}
