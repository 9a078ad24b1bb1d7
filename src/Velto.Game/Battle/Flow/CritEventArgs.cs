namespace Velto;

/// <summary>The failed call that ends a battle.</summary>
public class CritEventArgs(ErrorData errorData) : EventArgs
{
    public ErrorData ErrorData = errorData;
}
