namespace Velto;

/// <inheritdoc cref="IDefenseCommandResult"/>
[Spare]
public class DefenseCommandResult : IDefenseCommandResult
{
    public DefenseState State { get; set; }
    public int Kp { get; set; }
}
