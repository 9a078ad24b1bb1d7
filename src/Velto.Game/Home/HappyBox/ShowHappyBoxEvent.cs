namespace Velto;

/// <summary>Shows the happy box, opening it first when asked to.</summary>
public class ShowHappyBoxEvent
{
    public bool IsRecieveRewards;
    public Action? Complete;
    public int PaidAmmount;
}
