using Velto.Server;

namespace Velto.Tests;

/// <summary>A player who has played with other game data than today's.</summary>
public sealed class NewDataTests() : ServedTest(new() { Clock = new ClockFrom("2026-12-28") })
{
    /// <summary>Today's steps are 1, 10, 25 and 50 polished weapons.</summary>
    [Theory]
    [InlineData(12, "paid reached", "paid reached open open")]
    [InlineData(12, "open", "reached reached open open")]
    [InlineData(10, "paid paid", "paid paid open open")] // all that there was: nothing is paid twice, and what is new can be done
    [InlineData(50, "paid paid", "paid paid paid paid")]
    [InlineData(50, "paid paid paid reached open", "paid paid paid reached")]
    public void AMissionHasTheStepsOfToday(int polished, string before, string after)
    {
        const string Mission = "mission-normal-1";
        var clerk = Enter("Wren");
        Change(
            clerk,
            player =>
            {
                player.Notes.DataVersion = "yesterday's";
                player.Missions.RemoveAll(static mission => mission.mission_id == Mission);
                player.Missions.Add(
                    new()
                    {
                        mission_id = Mission,
                        current = polished,
                        complete = !before.Contains("open") && !before.Contains("reached"),
                        phase =
                        [
                            .. before
                                .Split(' ')
                                .Select(static step => new UserGetMissionPhaseResponseData
                                {
                                    accomplish = step != "open",
                                    open = step == "paid",
                                }),
                        ],
                        time = new(),
                    }
                );
            }
        );
        var mission = clerk.Batch(new UserGetMissionRequestDto(0)).userGetMission.list.Single(static each => each.mission_id == Mission);
        Assert.Equal(after, string.Join(' ', mission.phase.Select(StateOf)));
        Assert.Equal(!after.Contains("open") && !after.Contains("reached"), mission.complete);

        static string StateOf(UserGetMissionPhaseResponseData step) =>
            step.open ? "paid"
            : step.accomplish ? "reached"
            : "open";
    }

    [Fact]
    public void ANewMissionCountsWhatWasClearedBefore()
    {
        var clerk = Enter("Wren");
        Change(
            clerk,
            static player =>
            {
                player.Notes.DataVersion = "yesterday's";
                Clear(player, "quest-main-1-3");
            }
        );
        var missions = clerk.Batch(new UserGetMissionRequestDto(0)).userGetMission.list;
        Assert.True(missions.Single(static each => each.mission_id == "mission-challenge-1-3").phase[0].accomplish);
        Assert.DoesNotContain(missions, static each => each.mission_id == "mission-challenge-1-5");
    }

    [Fact]
    public void AnOlderGameIsToldToUpdate()
    {
        foreach (var (version, isWelcome) in new[] { ("0.9.12", false), (Marlo.AppVersion.Version, true), ("1.7", true) })
        {
            using var client = new ApiClient(_server, version) { Version = version };
            client.Login();
            Assert.Equal(isWelcome ? null : "marlo.version.updateRequired", client.Error?.code);
        }
    }
}
