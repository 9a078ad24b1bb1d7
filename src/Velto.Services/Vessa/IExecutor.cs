namespace Vessa;

/// <summary>Works off requests, a few at a time.</summary>
public interface IExecutor
{
    /// <summary>0 or less gives the default of 2.</summary>
    int MaxParallel { get; set; }
    int ExecutingCount { get; }
    int QueuedCount { get; }

    /// <summary>Moves a waiting request to the front; false when it is there already or doesn't wait.</summary>
    bool SetTopPriority(string name);

    /// <summary>Ends everything, running and waiting, with the error of a cancellation.</summary>
    void AbortAll();
}
