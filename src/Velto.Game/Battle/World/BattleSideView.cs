namespace Velto;

/// <summary>What the views of both sides do: each user who enters gets a place in the party of the world.</summary>
public abstract class BattleSideView : BattlePartyViewBase
{
    const string LABYRINTH_USER = "BattleLabyrinthUser";

    bool _isLabyrinthMode;

    protected InGameParty _party => Object.Get<InGameParty>()!;

    public abstract CreateUserInfo CreateUserInfo(BattleUserViewModel userVM);

    protected override void IsLabyrinthModeChanged(bool value) => _isLabyrinthMode = value;

    protected override View? BattleUsersCreateView(BattleUserViewModel item) =>
        _isLabyrinthMode && Template.Find(LABYRINTH_USER) is { } template
            ? Instantiate<View>(template, item)
            : base.BattleUsersCreateView(item);

    protected override void BattleUsersAdded(View view)
    {
        var user = UserOf(view);
        user.Rules = ((BattleUserView)view).BattleUser!;
        user.Setup(CreateUserInfo(user.Rules));
        _party.BattleUsersAdded(user);
    }

    protected override void BattleUsersRemoved(View view) => _party.BattleUsersRemoved(UserOf(view));

    protected static InGameUser UserOf(View view) => view.Object.Get<InGameUser>()!;
}
