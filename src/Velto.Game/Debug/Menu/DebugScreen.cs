namespace Velto;

/// <summary>For developers: who is logged in.</summary>
public class DebugScreen : Component
{
    [Scene]
    Label _userId,
        _userName;

    [Scene]
    VeltoButtonBase _closeButton;

    protected override void OnWake() => _closeButton.OnClickHandler = OnTappedCloseButton;

    public void UpdateDebugInfo(IProfileData profileData)
    {
        _userId.Text = $"UserId:\n {profileData.UserId}";
        _userName.Text = $"UserName:\n {profileData.Name}";
    }

    public void OnTappedCloseButton() => Object.Destroy();
}
