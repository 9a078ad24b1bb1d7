namespace Velto;

/// <summary>
/// Nothing in the game uses this type, or this method does nothing, though others may ask for it: whoever looks for where something happens won't find it here.
/// <c>./velto reach NAME</c> tells the same of single members; a test keeps these marks true.
/// </summary>
/// <param name="living">What the game uses in its place.</param>
[AttributeUsage(AttributeTargets.All, Inherited = false)]
public sealed class SpareAttribute(Type? living = null) : System.Attribute
{
    public Type? Living => living;
}
