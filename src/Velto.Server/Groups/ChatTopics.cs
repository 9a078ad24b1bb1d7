namespace Velto.Server;

/// <summary>Who may hear and speak where: guilds, groups and battles keep to themselves, all else is public.</summary>
sealed class ChatTopics(GameApi api) : IChatRules
{
    public string? UserOf(string identityToken) => api.Passes.InChat(identityToken);

    public bool MaySpeak(string topic, string userId) => MayHear(topic, userId);

    public bool MayHear(string topic, string userId) => api.Between(store =>
    {
        var chat = api.Data.Master.common_setting.data.chat;
        if (topic.StartsWith(chat.guild_prefix, StringComparison.Ordinal))
            return store.Peek<Guild>(topic[chat.guild_prefix.Length..])?.Now.Members.ContainsKey(userId) ?? false;
        if (topic.StartsWith("@" + chat.group_prefix, StringComparison.Ordinal)) return store.Peek<Group>(topic)?.Now.Members.Contains(userId) ?? false;
        return store.Peek<Battle>(topic.TrimStart('@')) is not { } battle || battle.Now.Party.Exists(party => party.user_id == userId);
    });
}
