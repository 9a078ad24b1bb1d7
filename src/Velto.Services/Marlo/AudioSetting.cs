namespace Marlo;

/// <summary>One kind of sound: how many may be heard at once, and how loud they are at first.</summary>
public class AudioSetting : DataAsset
{
    public string groupId = "";
    public int maxSource = 1;

    /// <summary>0 to 1.</summary>
    public float volume = 1;
}
