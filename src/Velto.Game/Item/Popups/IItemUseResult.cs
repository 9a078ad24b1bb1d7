namespace Velto;

/// <summary>Stamina and stock before and after items were used.</summary>
public interface IItemUseResult
{
    int BeforeStamina { get; }
    int AfterStamina { get; }
    int BeforeQuantity { get; }
    int AfterQuantity { get; }
}
