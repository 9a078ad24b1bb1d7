namespace Velto;

/// <summary>The users of one side in the battle world.</summary>
public class InGameParty : InGameViewModuleBase
{
    public List<InGameUser> Users { get; } = [];

    public InGameUser? GetMyUser()
    {
        return default;
    }

    public InGameUser? GetUser(string? battleUserId)
    {
        return default;
    }

    public InGameUser? GetUser(int index)
    {
        return default;
    }

    public InGameCharacter? GetCharacter(string? characterId)
    {
        return default;
    }

    public int GetUserCount()
    {
        return default;
    }

    public bool IsDead()
    {
        return default;
    }

    public bool IsSpecialSkillExecuting()
    {
        return default;
    }
}
