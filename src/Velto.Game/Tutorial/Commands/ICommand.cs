namespace Velto.OutGame.Deck;

/// <summary>One step of a guide. It tells when the player has got past it.</summary>
public interface ICommand
{
    Action? OnComplete { get; set; }
    void Execute();
    void Dispose();
}
