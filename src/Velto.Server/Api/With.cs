namespace Velto.Server;

static class WithExtension
{
    /// <summary>Changes a new object where it is made.</summary>
    public static T With<T>(this T made, Action<T> change)
    {
        change(made);
        return made;
    }
}
