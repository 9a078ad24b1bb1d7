namespace Velto;

/// <summary>What follows from an exchange offer's other values.</summary>
public interface IUserExchangeOptionalData
{
    bool IsInStock { get; }
}
