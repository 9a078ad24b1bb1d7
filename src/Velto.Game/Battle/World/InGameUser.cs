namespace Velto;

/// <summary>One user in the battle world, with his characters.</summary>
public class InGameUser : InGameViewModuleBase
{
    CreateUserInfo _info = new();

    public string Id => _info.id;
    public bool IsMyUser => _info.isMyUser;
    public bool IsPlayerUser => !_info.isEnemyUser;
    public InGameCharacter? ActiveCharacter { get; protected set; }

    public virtual void Setup(CreateUserInfo info) => _info = info;
}
