/*
 * Builds one cell for each user who can be asked, slides the cells in one after another and then
 * offers the button that leaves the battle. SetUp has to run first, because it fills the cells and
 * decides whether the page is skipped. The cells share this page's request counter through
 * IsEnableRequestFriend. A tap during the slide-in goes to SkipEffect, which shows everything at
 * once.
 */
namespace Velto;

/// <summary>The last page after a shared battle: the others, who can be asked to be friends.</summary>
public class ResultContentFriend : ResultContentBase
{
    const float CELL_INTERVAL = 0.07f;

    [Scene]
    SceneObject _friendListParent;

    [Scene]
    Template<ResultFriendCell> _resultFriendCellTemplate;
    readonly List<ResultFriendCell> _cells = [];
    BattleResultData _resultData = new();
    FriendContentState _state;
    int _requestCount;
    Routine? _resultRoutine;

    int FriendSpaceCount => _resultData.data?.FriendSpaceCount ?? 0;

    public override void SetUp(BattleResultData resultData)
    {
        _resultData = resultData;
        foreach (var user in resultData.RequestableUsers)
        {
            var cell = _resultFriendCellTemplate.Create(_friendListParent);
            cell.Setup(resultData, user, IsEnableRequestFriend);
            cell.InitPosition();
            _cells.Add(cell);
        }
        // With nobody to ask, the page is left out; InGameResult reads this right after SetUp.
        IsSkip = _cells.Count == 0;
    }

    /// <summary>Each yes uses up one free place of the friend list.</summary>
    public bool IsEnableRequestFriend()
    {
        // Asking also books a place, so call it once per request. With two free places, two calls
        // return true and the third false; without result data the count is 0 and none is granted.
        if (_requestCount >= FriendSpaceCount)
            return false;
        _requestCount++;
        return true;
    }

    // No page follows: it stays until the battle is left.
    public override async Routine StartResult()
    {
        _resultRoutine = Run(_StartResult());
        // This wait never ends, so InGameResult keeps the page as its current one and goes on
        // passing taps to it.
        await Wait.Until(static () => false);
    }

    async Routine _StartResult()
    {
        _parent.UpdateTitle(I18nHelper.Get("FRIEND_REQUEST"));
        _parent.UpdateLabel(I18nHelper.Get("BATTLE_RESULT_FRIEND_REQUEST", FriendSpaceCount));
        _state = FriendContentState.SHOW;
        await OneAfterAnother(_cells, CELL_INTERVAL, static cell => cell.ShowRoutine());
        _state = FriendContentState.END;
        _parent.ActivateQuestListButton();
    }

    public override void OnTapScreen() => Run(SkipEffect());

    public override async Routine SkipEffect()
    {
        if (_state == FriendContentState.END)
            return;
        // Stopped first, or it would go on starting cells that are already shown. Its last step is
        // lost with it, so the button is activated below.
        _resultRoutine?.Stop();
        foreach (var cell in _cells)
            cell.SkipShowEffect();
        _parent.ActivateQuestListButton();
    }

    public override async Routine Hide() => await Wait.Frame;

    public override void OnQuestListButtonTapped()
    {
        foreach (var cell in _cells)
            cell.SetEnableButton(false);
    }
}
