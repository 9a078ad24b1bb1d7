namespace Velto;

/// <summary>Moves a figure of the lobby by the places of its grid.</summary>
[Spare(typeof(GuildCharacterModelView))]
public class GuildCharacterController : Component
{
    GuildLobbyData _lobbyData = new();
    GuildCharacterModelView _view = null!;

    /// <param name="view">By default the one on the same object.</param>
    public void Setup(GuildLobbyData? lobbyData, GuildCharacterModelView? view)
    {
        _lobbyData = lobbyData ?? new();
        _view = view ?? Object.GetOrAdd<GuildCharacterModelView>();
    }

    public void SetDirection(float direction) => _view.SetCharacterDirection(direction);

    public void StopAnimation(bool complete) => _view.StopAnimation(complete);

    public void ShowMamp(Mamp mamp, float duration, Action? onComplete) => _view.ShowMamp(mamp, duration, onComplete);

    public void PlayAnimation(Enum animType, float transitionDuration, float duration, Action? onComplete) =>
        _view.PlayAnimation(animType, transitionDuration, duration, onComplete);

    /// <summary>Whether or not somebody stands there.</summary>
    public void Walk(int col, int row, Action? onComplete) =>
        _view.Walk(_lobbyData.GetPosition(col, row), _lobbyData.WalkSpeed, onComplete);

    public void Run(int col, int row, Action? onComplete) => _view.Run(_lobbyData.GetPosition(col, row), _lobbyData.RunSpeed, onComplete);

    public void RandomWalk(Action? onComplete) =>
        Walk(Chance.Below((int)_lobbyData.gridMax.X), Chance.Below((int)_lobbyData.gridMax.Y), onComplete);
}
