namespace Velto;

/// <summary>The balloon of those who stand by the daily box. They know the player's name.</summary>
public class HappyBoxCharacterMessage : CharacterMessage
{
    HappyBoxDisplayData _data = null!;

    public void Setup(HappyBoxDisplayData data, IHappyBoxCharacterGroupData? characterGroupData) => _data = data;

    public void ShowMessage(string txt, Action? callback = null) =>
        Type(txt.Replace(VeltoConfig.USER_NAME_REPLACE_KEY, Label.Escape(_data.ProfileData?.Name)), callback);
}
