namespace Velto;

/// <summary>What only developers meet in the running game. <c>./velto play --debug</c> switches it on.</summary>
public static class DebugTools
{
    // A game lives on one thread, so that several can run side by side.
    [ThreadStatic]
    static bool _isOn;

    public static bool IsOn
    {
        get => _isOn;
        set => _isOn = value;
    }
}
