namespace Velto;

/// <summary>Takes the volumes that the player chooses.</summary>
public interface ISoundSettingAction
{
    void UpdateVolume(string type, float volume);
}
