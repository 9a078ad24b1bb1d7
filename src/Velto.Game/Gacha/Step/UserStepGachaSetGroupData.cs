namespace Velto;

/// <inheritdoc cref="IUserStepGachaSetGroupData"/>
public class UserStepGachaSetGroupData : IUserStepGachaSetGroupData
{
    public int CurrentStep { get; set; }
    public int TotalStep { get; set; }
}
