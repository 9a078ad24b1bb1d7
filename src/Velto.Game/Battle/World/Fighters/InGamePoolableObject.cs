namespace Velto;

/// <summary>Something shown in battle that is used again and again.</summary>
public class InGamePoolableObject : Component
{
    public bool IsUse { get; set; }

    public virtual void Reset() { }
}
