using Velto.Server;

namespace Velto.Tests;

/// <summary>Who may do what in a guild. Whatever has changed since a player's last look is answered with a key that keeps him in the game.</summary>
public sealed class GuildRulesTests : ServedTest
{
    readonly ApiClient _anna,
        _ben;
    readonly string _guild,
        _benId;

    public GuildRulesTests()
        : base(
            new()
            {
                Start = PlayerStart.Rank5,
                Clock = new ClockFrom("2026-03-02"), // a Monday, on which no bells ring
                Seed = 5,
            }
        )
    {
        _anna = Enter("Anna");
        _ben = Enter("Ben");
        _guild = _anna.Batch(new GuildCreateRequestDto("Chairs", "Sit.", null, false, 5, 0)).guildCreate.guild.guild_id;
        _benId = _ben.UserId;
    }

    void Change(Action<Guild.State> change) =>
        _server.Api.Between(store =>
        {
            change(store.Find<Guild>(_guild)!.Now);
            return true;
        });

    bool Ask() => _ben.Batch(new GuildMemberPendingRequestDto([_guild], 0)).guildMemberPending.success;

    void Join()
    {
        Assert.True(Ask());
        _anna.Batch(new GuildMemberApproveRequestDto(_guild, [_benId], 0));
    }

    [Fact]
    public void AFullGuildAndAWithdrawnWishAreNoErrorsForTheirPlayers()
    {
        Assert.True(Ask());
        Assert.True(_ben.Batch(new GuildMemberCancelRequestDto([_guild], 0)).guildMemberCancel.success);
        Assert.False(_ben.Batch(new GuildMemberCancelRequestDto([_guild], 0)).guildMemberCancel.success);
        Assert.Equal("guild.member.invalid_user_status", _anna.Refused(new GuildMemberApproveRequestDto(_guild, [_benId], 0)));
        Change(static guild =>
        {
            for (var i = guild.Members.Count; i < 29; i++)
                guild.Members[$"nobody-{i}"] = "normal";
        });
        Join();
        Assert.False(Enter("Cora").Batch(new GuildMemberPendingRequestDto([_guild], 0)).guildMemberPending.success);
    }

    [Fact]
    public void WhoLetsSomebodyInHearsNothingOfHisMissions()
    {
        Ask();
        var answer = _anna.Batch(new GuildMemberApproveRequestDto(_guild, [_benId], 0), new MissionPopupRequestDto(0));
        Assert.Empty(answer.missionPopup.popups);
    }

    [Fact]
    public void WhenTheLeaderLeavesHisDeputyLeads()
    {
        var cora = Enter("Cora");
        Join();
        cora.Batch(new GuildMemberPendingRequestDto([_guild], 0));
        _anna.Batch(new GuildMemberApproveRequestDto(_guild, [cora.UserId], 0));
        _anna.Batch(new GuildMemberEditRoleRequestDto(_guild, cora.UserId, "sub_leader", 0));
        _anna.Batch(new GuildMemberLeaveRequestDto(_guild, 0));
        Assert.Equal(cora.UserId, _ben.Batch(new GuildGetMineRequestDto(0)).guildGetMine.guild.leader_user_id);
    }

    [Fact]
    public void AGuildKeepsTheEmblemThatSomebodyHasWonWhoIsGone()
    {
        GuildUpdateRequestDto Update(string emblem) => new(_guild, "Chairs", "Sit down.", false, 5, null!, emblem, 0);
        Change(static guild => guild.Emblem = "emblem-on-the-dot");
        Assert.Equal("Sit down.", _anna.Batch(Update("emblem-on-the-dot")).guildUpdate.guild.description);
        _anna.Batch(Update("emblem-two-oars"));
        _anna.Refused(Update("emblem-on-the-dot"));
    }

    [Fact]
    public void WhoHasGoneAndWhatHasGoneHaveTheirOwnKeys()
    {
        Join();
        _anna.Batch(new GuildMemberDismissRequestDto(_guild, [_benId], 0));
        Assert.Equal("guild.update.not_belong", _ben.Refused(new GuildMemberLeaveRequestDto(_guild, 0)));
        Assert.Equal("guild.member.not_belong", _anna.Refused(new GuildMemberEditRoleRequestDto(_guild, _benId, "normal", 0)));
        _anna.Batch(new GuildMemberLeaveRequestDto(_guild, 0));
        Assert.Equal("guild.member.guild_not_found", _ben.Refused(new GuildMemberPendingRequestDto([_guild], 0)));
        Assert.Equal("guild.warp_material.guild_not_found", _ben.Refused(new GuildActivateWarpMaterialRequestDto("warp-rope", 0)));
    }

    [Fact]
    public void ADeputyMovesSpringTideAndNothingElse()
    {
        Join();
        GuildUpdateRequestDto Update(string name, params List<int> hours) => new(_guild, name, "Mine.", true, 20, hours, null!, 0);
        Assert.Equal("guild.update.forbidden", _ben.Refused(Update("Mine", 8, 20)));
        _anna.Batch(new GuildMemberEditRoleRequestDto(_guild, _benId, "sub_leader", 0));
        Assert.Equal("guild.update.invalid_time_xboost", _ben.Refused(Update("Mine", 8, 8)));
        var guild = _ben.Batch(Update("Mine", 8, 20)).guildUpdate.guild;
        Assert.Equal(("Chairs", "Sit.", 5, false), (guild.name, guild.description, guild.tax_rate, guild.auto_approve));
        Assert.Contains(23 * 3_600_000L, guild.time.xboost_starts); // 8:00 in UTC+9
    }

    [Fact]
    public void SpringTideLiftsTheFightersOfAGuildToTheEndOfTheirStage()
    {
        Change(static guild =>
        {
            // As older services have kept it: noon in UTC+9.
            guild.BoostHours = null;
            guild.BoostStarts = [3 * 3_600_000];
        });
        var boosted = Fight(_anna);
        var usual = Fight(_ben);
        Assert.True(boosted.xboost);
        Assert.False(usual.xboost);
        Assert.Equal(
            usual.characters.Select(static each => each.character_id),
            boosted.characters.Select(static each => each.character_id)
        );
        Assert.All(boosted.characters.Zip(usual.characters), static pair => Assert.True(pair.First.level > pair.Second.level));
        Assert.True(boosted.total_power > usual.total_power);

        Change(_anna, static player => Clear(player, "quest-main-1-10"));
        Give(_anna, item: "item-wrong-key", quantity: 1);
        var below = _anna.Batch(new LabyrinthStartRequestDto("quest-store-1", "solo", 0)).labyrinthStart.party;
        Assert.Equal(usual.characters.Select(static each => each.level), below.characters.Select(static each => each.level));

        static BattleStartPartyResponseData Fight(ApiClient client) =>
            client.Batch(new BattleStartRequestDto("quest-main-1-2", "solo", null, 0)).battleStart.party[0];
    }

    [Fact]
    public void ARopeIsPaidOnceWhileItHolds()
    {
        GuildActivateWarpMaterialRequestDto rope = new("warp-rope", 0);
        Assert.Equal("guild.warp_material.insufficient_gold", _anna.Refused(rope));
        Change(static guild => guild.Gold = 1000);
        Assert.Equal("guild.warp_material.level_not_reach", _anna.Refused(new GuildActivateWarpMaterialRequestDto("warp-good", 0)));
        _anna.Batch(rope);
        Change(static guild => Assert.Equal(700, guild.Gold));
        // It holds exactly as long as the screen counts down.
        var term = _anna
            .Batch(new GuildGetWarpMaterialsRequestDto(0))
            .guildGetWarpMaterials.list.Single(static each => each.term != null)
            .term;
        var clock = (ClockFrom)_server.Settings.Clock;
        clock.Skip(TimeSpan.FromMilliseconds(term.end - clock.GetUtcNow().ToUnixTimeMilliseconds()) - TimeSpan.FromMinutes(1));
        Assert.Equal("guild.warp_material.already_activated", _anna.Refused(rope));
        clock.Skip(TimeSpan.FromMinutes(1));
        _anna.Batch(rope);
    }

    [Fact]
    public void WhoeverCannotLeaveAfterAllFindsTheGuildAsItWas()
    {
        Assert.Throws<IOException>(() =>
            _server.Api.Between<bool>(store =>
            {
                var guild = store.Find<Guild>(_guild)!;
                guild.Now.Members.Clear();
                store.Remove(guild);
                throw new IOException("The disk is full.");
            })
        );
        Change(static guild => Assert.Single(guild.Members));
    }

    [Fact]
    public void NobodyLeavesWhileTheBellsRing()
    {
        Join();
        foreach (var condition in _server.Api.Data.Get<ConditionSetMasterResponseData>("set-bell-days").conditions)
            condition.day_of_week = "MON";
        Assert.Equal("guild.member.invalid_term", _ben.Refused(new GuildMemberLeaveRequestDto(_guild, 0)));
        Assert.Equal("guild.member.invalid_term", _anna.Refused(new GuildMemberDismissRequestDto(_guild, [_benId], 0)));
    }
}
