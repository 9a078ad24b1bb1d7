namespace Velto;

/// <inheritdoc cref="ActiveStartEventData"/>
public sealed class ActiveStartEventCommand : BaseCommand<IActiveStartEventData>, ICommandEvent
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        var players = BattleWork.PlayerParty;
        var userId = ExtendCommandData.ActiveStartUserId;
        if (players.GetBattleUser(userId) is { } user)
        {
            (user.IsActive, user.IsNpc, user.IsWaveActive) = (true, false, true);
            // Those for whom the host plays come with him.
            if (userId == BattleWork.HostUserId)
                foreach (var other in players.BattleUsers)
                    if (other.IsNpc) other.IsWaveActive = true;
        }
        if (!BattleWork.IsTutorialMode && (BattleWork.IsHost || BattleWork.MyBattleUser.IsAuto)) BattleWork.StartAi();

        BattleCharacter[] characters = [.. players.GetBattleCharacters(false)];
        foreach (var character in characters) character.BattleStartInitialization();
        foreach (var character in characters) BattleWork.ActiveStartInitialization(character);
        var enemies = BattleWork.CurrentEnemyParty.GetActiveBattleCharacters();
        foreach (var enemy in enemies) enemy.BattleStartInitialization();
        foreach (var enemy in enemies) BattleWork.ActiveStartInitialization(enemy);
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
