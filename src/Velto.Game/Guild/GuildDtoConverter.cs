using static Velto.GameState;
using GuildMemberResponseData = Velto.GuildMemberListMemberListResponseData;
using GuildResponseData = Velto.GuildGetResponseDto;

namespace Velto;

/// <summary>Makes guilds and members of the server's records, of which there are many kinds with the same content.</summary>
public class GuildDtoConverter
{
    const long Day = 86_400_000;

    /// <param name="record">Any of the server's records of a guild.</param>
    public UserGuildData? ConvertUserGuildResponse(ApiRecord? record) =>
        record?.As<GuildResponseData>() is not { } guild
            ? null
            : new(ConvertGuildResponse(guild))
            {
                Status = Utility.GuildMemberStatusStringToEnum(guild.user_status),
                Role = Utility.GuildRoleStringToEnum(guild.user_role),
            };

    public GuildData ConvertGuildResponse(GuildResponseData guild) =>
        new()
        {
            GuildId = guild.guild_id,
            SearchId = guild.search_id,
            Name = guild.name,
            Description = guild.description,
            Emblem = Works.EmblemDataManager.GetData(guild.emblem_id),
            RewardEmblemIds = guild.reward_emblem_ids,
            Level = guild.level,
            Gold = guild.gold,
            TotalGold = guild.total_gold,
            ChatTopic = guild.chat_topic,
            TaxRate = guild.tax_rate,
            AutoApprove = guild.auto_approve,
            LeaderId = guild.leader_user_id,
            SubLeaderIds = guild.sub_leader_ids,
            RegularMemberCount = guild.regular_member_count,
            IrregularMemberCount = guild.irregular_member_count,
            CreateTime = guild.time?.create ?? 0,
            UpdateTime = guild.time?.update ?? 0,
            NameUpdateTime = guild.time?.name_update ?? 0,
            XBoostUpdateTime = guild.time?.xboost_update ?? 0,
            XBoostStarts = [.. (guild.time?.xboost_starts ?? []).Select(StartNow)],
        };

    // The server tells a moment of long ago; the player reads the last one before now. Where the clocks were changed since, that
    // one began at another hour than the next will.
    static DateTime StartNow(long first)
    {
        var now = DateUtils.Now();
        var last = now - (now - first) % Day;
        var isOtherClock = DateUtils.GetOffset(last) != DateUtils.GetOffset(now);
        return DateUtils.ToDateTime(isOtherClock ? last + Day : last, isLocalize: true);
    }

    /// <param name="record">Any of the server's records of a member, or of somebody who wants to become one.</param>
    public GuildMemberData? ConvertGuildMemberResponse(ApiRecord? record)
    {
        if (record?.As<GuildMemberResponseData>() is not { } member)
            return null;
        return new()
        {
            UserId = member.user_id,
            GuildId = member.guild_id,
            Name = member.name,
            Rank = member.rank,
            Comment = member.comment,
            Status = Utility.GuildMemberStatusStringToEnum(member.status),
            Role = Utility.GuildRoleStringToEnum(member.role),
            TotalPower = member.total_power?.current ?? 0,
            MaxTotalPower = member.total_power?.max ?? 0,
            AccessTime = member.time?.access ?? 0,
            LeaderCharacter =
                member.leader_character is { } leader && Works.CharacterDataManager.GetData(leader.character_id) is { } character
                    ? new UserCharacterData(character) { Level = leader.level, LimitBreak = leader.limit_break }
                    : null,
            BattleId = member.battle?.battle_id,
            QuestId = member.battle?.quest_id,
        };
    }
}
