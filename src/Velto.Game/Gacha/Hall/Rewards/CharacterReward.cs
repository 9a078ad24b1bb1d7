namespace Velto;

/// <summary>Somebody who waits behind the scene for his entrance.</summary>
public class CharacterReward
{
    public SceneObject characterObject { get; set; } = null!;
    public OutGameCharaController outGameCharaController { get; set; } = null!;
    public IGachaRewardData rewardData { get; set; } = null!;
}
