namespace Velto;

/// <summary>The total experience at which a level begins, and that at which the next one does.</summary>
readonly record struct ExpSpan(int Reached, int Next)
{
    // A share is a float: without this, "1 to go" could be cut down to 0.
    const double Tolerance = 0.05;

    public static ExpSpan? Of(Dictionary<int, int> table, int level) =>
        table.TryGetValue(level, out var reached) && table.TryGetValue(level + 1, out var next) && next > reached
            ? new(reached, next)
            : null;

    public float ShareAt(int totalExp) => Math.Clamp((float)(totalExp - Reached) / (Next - Reached), 0, 1);

    public int RestAt(float share) => (int)((1.0 - share) * (Next - Reached) + Tolerance);
}
