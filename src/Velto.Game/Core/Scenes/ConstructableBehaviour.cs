namespace Velto;

/// <summary>Base of managers that must be ready at their first use, even before their scene wakes.</summary>
public abstract class ConstructableBehaviour : BehaviourBase
{
    bool _isConstructed;

    protected sealed override void OnWake() => Construct();

    /// <summary>Builds its state once; again only when the last attempt failed.</summary>
    public void Construct()
    {
        if (!_isConstructed)
            _isConstructed = OnConstruct();
    }

    protected virtual bool OnConstruct() => false;
}
