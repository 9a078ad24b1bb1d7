using System.Text.Json;
using System.Text.Json.Nodes;
using Google.Protobuf;

namespace Velto.Server;

/// <summary>Who may hear and speak where: guilds, groups and battles keep to themselves, calls for help reach one player.</summary>
sealed class ChatTopics(GameApi api) : IChatRules
{
    /// <summary>Where everybody talks. There is no other public topic.</summary>
    public const string EVERYBODY = "@public";

    CommonSettingChatMasterResponseData Chat => api.Data.Master.common_setting.data.chat;

    public string? UserOf(string identityToken) => api.Passes.InChat(identityToken);

    public bool MaySpeak(string topic, string userId) =>
        topic.StartsWith(Chat.help_prefix, StringComparison.Ordinal) || MayHear(topic, userId);

    /// <summary>A battle goes with the last who is paid, while all still look at its result.</summary>
    public bool IsOver(string topic) =>
        topic != EVERYBODY
        && !((string[])[Chat.help_prefix, Chat.guild_prefix, "@" + Chat.group_prefix]).Any(prefix =>
            topic.StartsWith(prefix, StringComparison.Ordinal)
        )
        && api.Between(store => store.Peek<Battle>(topic.TrimStart('@')) is null);

    public bool MayHear(string topic, string userId) =>
        topic == EVERYBODY
        || api.Between(store =>
        {
            if (topic.StartsWith(Chat.help_prefix, StringComparison.Ordinal))
                return topic == Chat.help_prefix + userId;
            if (topic.StartsWith(Chat.guild_prefix, StringComparison.Ordinal))
                return store.Peek<Guild>(topic[Chat.guild_prefix.Length..])?.Now.Members.ContainsKey(userId) ?? false;
            if (topic.StartsWith("@" + Chat.group_prefix, StringComparison.Ordinal))
                return store.Peek<Group>(topic)?.Now.Members.Contains(userId) ?? false;
            return store.Peek<Battle>(topic.TrimStart('@'))?.MayTalk(userId) ?? false;
        });

    public (bool Exists, bool Listens) WouldHear(string to, string from) =>
        api.Between(store => store.Peek<Player>(to) is { } hearer ? (true, !hearer.Refuses(from)) : (false, false));

    public ByteString Sign(ByteString data, string userId)
    {
        var name = api.Between(store => store.Peek<Player>(userId)?.Base.name);
        try
        {
            if (name is not null && JsonNode.Parse(data.Span) is JsonObject said)
            {
                said["name"] = name;
                return ByteString.CopyFrom(JsonSerializer.SerializeToUtf8Bytes(said));
            }
        }
        catch (Exception e) when (e is JsonException or ArgumentException or InvalidOperationException)
        {
            // A hearer may read more into it than we do, such as another's name given twice or half a letter in a key.
        }
        return ByteString.Empty;
    }
}
