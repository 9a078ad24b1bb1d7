namespace Velto;

/// <summary>Whether a defense began or ended, and the KP that go with it.</summary>
public interface IDefenseCommandResult
{
    DefenseState State { get; }
    int Kp { get; }
}
