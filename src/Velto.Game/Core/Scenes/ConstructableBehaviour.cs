namespace Velto;

/// <summary>Base of managers that must be ready at their first use, even before their scene wakes.</summary>
public abstract class ConstructableBehaviour : BehaviourBase
{
    /// <summary>Its state is complete.</summary>
    public bool IsConstructed { get; private set; }

    protected sealed override void OnWake() => Construct();

    /// <summary>Builds its state once; again only when the last attempt failed.</summary>
    public void Construct()
    {
        if (!IsConstructed)
            IsConstructed = OnConstruct();
    }

    protected virtual bool OnConstruct() => false;
}
