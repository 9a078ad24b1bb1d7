namespace Velto;

/// <inheritdoc cref="IUserPresentData"/>
public class UserPresentData : IUserPresentData
{
    public string PresentId { get; set; } = "";
    public string Name { get; set; } = "";
    public string Description { get; set; } = "";
    public bool Openable { get; set; }
    public IReward? Reward { get; set; }
    public long SendTime { get; set; }
    public long Term { get; set; }
    public long OpenTime { get; set; }

    public UserPresentData() { }

    public UserPresentData(IUserPresentData? source)
    {
        if (source is null)
            return;
        PresentId = source.PresentId;
        Name = source.Name;
        Description = source.Description;
        Openable = source.Openable;
        Reward = new Reward(source.Reward);
        SendTime = source.SendTime;
        Term = source.Term;
        OpenTime = source.OpenTime;
    }
}
