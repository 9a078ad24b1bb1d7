namespace Velto;

/// <summary>Whether a defense began or ended, and the KP that go with it.</summary>
[Spare]
public interface IDefenseCommandResult
{
    DefenseState State { get; }
    int Kp { get; }
}
