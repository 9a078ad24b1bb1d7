namespace Velto;

/// <summary>A reward with its name below.</summary>
public class RewardEntry : Component
{
    [Scene]
    RewardThumbContainer _container;

    [Scene]
    Label _name;

    public void Setup(IReward? reward, string name, ItemThumbData.ThumbType type)
    {
        _name.Text = name;
        _container.UpdateData(reward, RewardThumbSize.SIZE_210, type, null, null, null);
    }
}
