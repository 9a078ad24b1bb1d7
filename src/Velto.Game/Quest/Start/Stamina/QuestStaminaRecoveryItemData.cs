namespace Velto;

/// <summary>An item that gives stamina back.</summary>
public class QuestStaminaRecoveryItemData
{
    public IItemData StaminaRecoveryItem { get; set; } = null!;
    public IUserItemData? StaminaRecoveryUserItem { get; set; }
}
