using Velto.Server;

namespace Velto.Tests;

public class TransportTests
{
    [Fact]
    public void APlayerComesInAndFindsTheWholeGame()
    {
        using var server = SteadyServer.Start();
        using var client = new ApiClient(server);
        Assert.Null(
            client.Post<MaintenanceResponseDto>("/maintenance", new MaintenanceRequestDto { method = "maintenance.get" })!.maintenance
        );
        client.Login();
        var labels = typeof(MasterResponseDto).GetFields().Select(field => field.Name).ToList();
        var master = client.Post<MasterResponseDto>(
            "/master",
            labels.ToDictionary(
                label => label,
                label => new MasterRequestDto
                {
                    method = "master.get",
                    data = new() { key = label, hash = "" },
                }
            )
        )!;
        Assert.All(typeof(MasterResponseDto).GetFields(), table => Assert.NotNull(table.GetValue(master)));
        Assert.Equal(100, master.level.data.Single(level => level.level_id == "character").levels.Length);

        // Tables that the client holds already stay away.
        master = client.Post<MasterResponseDto>(
            "/master",
            new Dictionary<string, MasterRequestDto>
            {
                ["level"] = new()
                {
                    method = "master.get",
                    data = new() { key = "level", hash = master.level.hash },
                },
            }
        )!;
        Assert.Null(master.level);

        Assert.NotEmpty(client.UserId);
    }
}
