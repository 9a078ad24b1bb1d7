namespace Velto;

/// <summary>The users of one side in the battle's world; it takes them through the phases together.</summary>
public class InGameParty : InGameViewModuleBase
{
    readonly List<InGameUser> _users = [];
    InGameUser? _myUser;

    public List<InGameUser> Users => _users;

    // ---- members

    public void BattleUsersAdded(InGameUser user)
    {
        _users.Add(user);
        if (user.IsMyUser)
            _myUser = user;
    }

    public void BattleUsersRemoved(InGameUser user)
    {
        InGameView.UI.HideFieldStatus(user.Id);
        _users.Remove(user);
    }

    public InGameUser? GetMyUser() => _myUser.Live;

    public InGameUser? GetUser(string? battleUserId)
    {
        foreach (var user in _users)
            if (user.Id == battleUserId)
                return user;
        return null;
    }

    public InGameUser? GetUser(int index) => _users.GetSafeValue(index);

    public InGameCharacter? GetCharacter(string? characterId)
    {
        foreach (var user in _users)
            if (user.GetCharacter(characterId) is { } character)
                return character;
        return null;
    }

    public InGameUser? GetFirstOrDefaultUser() => _users.Find(static user => user != null);

    public InGameUser? GetRandomUser() => Shuffled().FirstOrDefault(static user => user != null);

    public int GetUserCount() => _users.Count;

    public bool IsDead() => _users.TrueForAll(static user => user.IsAllCharacterDead);

    public bool IsSpecialSkillExecuting() =>
        _users.Exists(static user => user.ActiveCharacter?.ActionState == BattleActionState.SPECIAL_SKILL);

    public bool TryGetVoiceCharaId(InGameUser user, out string? voiceCharaId)
    {
        var speaker = user is { IsPlayerUser: true, ActiveCharacter: { IsDead: false } alive } ? alive : null;
        voiceCharaId = speaker?.CreateInfo.voiceId;
        return speaker is not null;
    }

    /// <summary>None when nobody can speak.</summary>
    public List<CorePlayVoiceData>? GetVoiceCharaDataList()
    {
        List<CorePlayVoiceData>? speakers = null;
        foreach (var user in _users)
            if (TryGetVoiceCharaId(user, out var voiceCharaId))
                (speakers ??= []).Add(new() { userId = user.Id, voiceCharaId = voiceCharaId ?? "" });
        return speakers;
    }

    // ---- phases

    public void WaveReady()
    {
        foreach (var user in _users.OrderBy(static user => user.Index))
            user.WaveReady();
    }

    public void PlayerPartyWaveStart() =>
        ElectVoice(static (user, isPlayVoice, onPlayVoice) => user.WaveStart(isPlayVoice, onPlayVoice, null));

    /// <summary>They enter one after the other.</summary>
    public void EnemyPartyWaveStart(Action? onComplete) => Run(EnterEnemies(onComplete));

    public virtual void BattleStart() => _users.ForEach(static user => user.BattleStart());

    /// <returns>The user whose character spoke.</returns>
    public InGameUser? WaveResult(WaveResultPattern pattern) =>
        ElectVoice((user, isPlayVoice, onPlayVoice) => user.WaveResult(pattern, isPlayVoice, onPlayVoice));

    /// <param name="totalDamages">The best first.</param>
    public void QuestResult(BattleUserTotalDamage[]? totalDamages) =>
        LineUp(totalDamages?.Select(static user => user.BattleUserId).ToArray());

    /// <param name="userScoreInfos">The best first.</param>
    public void QuestResult(BattleUserScoreInfo[]? userScoreInfos) =>
        LineUp(userScoreInfos?.Select(static user => user.BattleUserId).ToArray());

    /// <summary>Who gives up while they run in would hear their steps until he has left.</summary>
    public void Halt()
    {
        foreach (var user in _users)
            user.GetCharacters().ForEach(static character => character.Halt());
    }

    public void Join() => _users.ForEach(static user => user.Join());

    public void UpdateModel() => _users.ForEach(static user => user.UpdateModel());

    public void ResetModelBright() => _users.ForEach(static user => user.ResetModelBright());

    public void ReloadPosition() => _users.ForEach(static user => user.ReloadPosition());

    InGameUser[] Shuffled() => _users.Shuffle() ?? [];

    // The line is offered to one after the other, until somebody speaks it.
    InGameUser? ElectVoice(Action<InGameUser, bool, Action<bool>?> step)
    {
        InGameUser? playVoiceUser = null;
        foreach (var user in Shuffled())
            if (playVoiceUser is null)
                step(user, true, isPlayed => playVoiceUser = isPlayed ? user : playVoiceUser);
            else
                step(user, false, null);
        return playVoiceUser;
    }

    async Routine EnterEnemies(Action? onComplete)
    {
        foreach (var user in _users.ToArray())
        {
            var isComplete = false;
            user.WaveStart(isPlayVoice: false, null, () => isComplete = true);
            await Wait.Until(() => isComplete || user == null);
        }
        onComplete?.Invoke();
    }

    void LineUp(string[]? userIds)
    {
        if (_users.Count == 0)
            return;
        var ranking = userIds is [_, ..] ? userIds : [.. _users.Select(static user => user.Id)];
        foreach (var id in ranking)
            if (GetUser(id) is null)
                Log.Error("InGameUser Is null : BattleUserId = " + id);
        // Whoever has gone is in nobody's picture, though the host has fought for him to the end.
        foreach (var (place, user) in ranking.Select(GetUser).OfType<InGameUser>().Where(static user => !user.HasLeft).Index())
            user.ExecuteQuestResult(place, isMvp: place == 0);
        _users.FindAll(static user => user.HasLeft).ForEach(static user => user.ActiveCharacter?.Hide());
    }
}
