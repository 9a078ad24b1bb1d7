namespace Velto;

/// <summary>Base of what shows a profile: the player's party in person.</summary>
public abstract class BaseProfileViewContent : Component
{
    [Scene]
    Party3dList _party3dList;

    protected IProfileData _data = null!;

    public void Init(IProfileData data) => UpdateUserData(data);

    public virtual void UpdateUserData(IProfileData data)
    {
        _data = data;
        _party3dList.UpdateData(data.Deck);
    }
}
