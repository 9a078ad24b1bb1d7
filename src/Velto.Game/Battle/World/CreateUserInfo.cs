namespace Velto;

/// <summary>Who a user in the battle world is and where he stands; the own one has field position 0.</summary>
public class CreateUserInfo
{
    public int index;
    public int fieldPositionIndex;
    public string id = "";
    public bool isMyUser;
    public bool isEnemyUser;
    public string userName = "";
}
