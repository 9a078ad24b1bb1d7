/*
 * Holds one party member in settable properties.
 */
namespace Velto;

/// <inheritdoc cref="IUserQuestRescuePartyData"/>
public class UserQuestRescuePartyData : IUserQuestRescuePartyData
{
    public string Name { get; set; } = "";
    public bool IsNpc { get; set; }
    public string UserId { get; set; } = "";
    public int TotalPower { get; set; }
    public IUserCharacterData? Character { get; set; }

    /// <summary>
    /// TotalPower is left out of the text, so members who differ only in power print alike.
    /// </summary>
    public override string ToString() => $"[UserQuestRescuePartyData: Name={Name}, IsNpc={IsNpc}, UserId={UserId}, Character={Character}]";
}
