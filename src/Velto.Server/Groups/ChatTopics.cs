namespace Velto.Server;

/// <summary>Who may hear and speak where: guilds, groups and battles keep to themselves, calls for help reach one player, all else is public.</summary>
sealed class ChatTopics(GameApi api) : IChatRules
{
    CommonSettingChatMasterResponseData Chat => api.Data.Master.common_setting.data.chat;

    public string? UserOf(string identityToken) => api.Passes.InChat(identityToken);

    public bool MaySpeak(string topic, string userId) =>
        topic.StartsWith(Chat.help_prefix, StringComparison.Ordinal) || MayHear(topic, userId);

    public bool MayHear(string topic, string userId) =>
        api.Between(store =>
        {
            if (topic.StartsWith(Chat.help_prefix, StringComparison.Ordinal))
                return topic == Chat.help_prefix + userId;
            if (topic.StartsWith(Chat.guild_prefix, StringComparison.Ordinal))
                return store.Peek<Guild>(topic[Chat.guild_prefix.Length..])?.Now.Members.ContainsKey(userId) ?? false;
            if (topic.StartsWith("@" + Chat.group_prefix, StringComparison.Ordinal))
                return store.Peek<Group>(topic)?.Now.Members.Contains(userId) ?? false;
            return store.Peek<Battle>(topic.TrimStart('@')) is not { } battle || battle.Now.Party.Exists(party => party.user_id == userId);
        });
}
