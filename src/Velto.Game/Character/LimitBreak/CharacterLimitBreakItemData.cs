namespace Velto;

/// <summary>An item that breaking a limit uses up.</summary>
public record CharacterLimitBreakItemData(IUserItemData Data, int UseQuantity);
