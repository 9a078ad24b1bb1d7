namespace Velto;

/// <summary>Follows the player's score and placing in a hunt, and has his deeds shown one after the other.</summary>
public class BattleHuntMyScoreView : BattleHuntMyScoreViewBase
{
    readonly List<IDisposable> _battleUserBindings = [];

    InGameHuntMyScore _huntMyScore => field = field.Live ?? Object.AllBelow<InGameHuntMyScore>(inactive: true).First();
    InGameHuntMyRank _huntMyRank => field = field.Live ?? Object.AllBelow<InGameHuntMyRank>(inactive: true).First();

    protected override void IsActiveChanged(bool value)
    {
        _huntMyScore.Object.Active = value;
        _huntMyRank.Object.Active = value;
    }

    protected override void BattleUserChanged(BattleUserViewModel? value)
    {
        if (value is null)
            return;
        _battleUserBindings.ForEach(static binding => binding.Dispose());
        _battleUserBindings.Clear();
        Follow(value.HuntScoreProperty, _huntMyScore.OnChangeHuntScore);
        Follow(value.HuntScoreRankProperty, _huntMyRank.OnChangeHuntRank);
        Follow(value.IsHuntScoreRankVisibleProperty, _huntMyRank.OnChangeIsVisible);
        Follow(value.IsNearLowerHuntScoreProperty, _huntMyRank.OnChangeIsNearLowerHuntScore);
        Follow(value.IsNearUpperHuntScoreProperty, _huntMyRank.OnChangeIsNearUpperHuntScore);
    }

    void Follow<T>(ObservableProperty<T> property, Action<T> changed) =>
        _battleUserBindings.Add(property.Bind(changed, onlyWhenChanged: true).EndWith(this));

    protected override void HuntDiffScoreChanged(BattleHuntDiffScore? value) =>
        _huntMyScore.ShowHuntDiffScore(value, ExecuteNextHuntDiffScore);
}
