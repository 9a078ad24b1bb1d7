namespace Velto;

public partial class DeckEditWork : BaseWork
{
    public IUserDeckData? CurrentDeck => throw new NotImplementedException();
    public void ExecuteSaveDeck(IUserDeckData? deck, Action? onSuccess, Action<ErrorData> onFail, Action<IUserMissionCompleteData> onMissionComplete, bool isCopy) =>
        throw new NotImplementedException();
}
