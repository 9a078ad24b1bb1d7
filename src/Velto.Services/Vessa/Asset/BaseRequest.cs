namespace Vessa;

/// <summary>One load, from its admission to its answer.</summary>
abstract class BaseRequest
{
    public abstract string Name { get; }

    /// <summary>Downloaded, so that it takes a place among the loads only for the load itself.</summary>
    public bool CanExecute { get; protected set; }

    public abstract void Prepare();

    public abstract Routine Execute();

    /// <summary>Ends a load that has not begun.</summary>
    public abstract void Panic(Error error);
}
