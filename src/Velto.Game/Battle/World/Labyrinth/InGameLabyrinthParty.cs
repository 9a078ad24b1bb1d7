namespace Velto;

/// <summary>One side of a labyrinth battle.</summary>
public class InGameLabyrinthParty : InGameParty
{
    /// <summary>Of several bosses one speaks.</summary>
    public override void BattleStart()
    {
        base.BattleStart();
        if (!InGameView.Data.IsBossWave())
            return;
        var bosses = Users
            .Select(static user => user.ActiveCharacter)
            .OfType<InGameLabyrinthCharacter>()
            .Where(static character => character.IsHumanoidBoss());
        bosses.ToList().Shuffle()?.FirstOrDefault()?.RequestBossAppearVoice();
    }
}
