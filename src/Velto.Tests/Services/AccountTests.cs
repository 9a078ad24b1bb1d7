using QVX;
using QVX.DTO;
using Velto.Server;

namespace Velto.Tests;

public class AccountTests : IDisposable
{
    readonly GameServer _server = SteadyServer.Start();

    public void Dispose() => _server.Dispose();

    Engine Device()
    {
        var engine = new Engine();
        QVXBase.ServiceUrl = _server.BaseUrl;
        QVXBase.Init("app", "mine", QVX.Environment.Production);
        QVXBase.CreateUserToken(null, null, null);
        engine.Turn(3);
        return engine;
    }

    static string Await(Engine engine, Action<Action<string?>, Action<Error>> act)
    {
        string? result = null;
        act(value => result = value ?? "done", error => result = error.message);
        engine.TurnUntil(() => result is not null, "the service");
        return result!;
    }

    [Fact]
    public void AnAccountMovesByNameAndPassword()
    {
        string token;
        using (var old = Device())
        {
            token = QVXBase.UserToken!;
            Assert.Equal("done", Await(old, (done, fail) => QVXBase.CreateAccountMigration("anna", "first", () => done(null), fail)));
            Assert.Equal("done", Await(old, (done, fail) => QVXBase.CreateAccountMigration("anna", "apple pie", () => done(null), fail)));
        }
        using var next = Device();
        string Apply(string name, string password) =>
            Await(next, (done, fail) => QVXBase.ApplyAccountMigration(name, password, done, fail));
        Assert.Equal(ErrorCode.Migration.VerificationFailed, Apply("anna", "first"));
        Assert.Equal(ErrorCode.Migration.NotFound, Apply("ben", "apple pie"));
        Assert.Equal(
            ErrorCode.Migration.VerificationFailed,
            Await(next, (done, fail) => QVXBase.CreateAccountMigration("anna", "mine now", () => done(null), fail))
        );
        Assert.NotEqual(token, QVXBase.UserToken);
        Assert.Equal(token, Apply("anna", "apple pie"));
        Assert.Equal(token, QVXBase.UserToken);
    }

    [Fact]
    public void AnAccountOfTheGamesServiceIsLinkedToOnePlayerAtATime()
    {
        var folder = Directory.CreateTempSubdirectory("velto-games-");
        try
        {
            string? token;
            using (var first = SignedIn())
            {
                token = QVXBase.UserToken;
                Assert.Equal(ErrorCode.Migration.NotFound, Check(first));
                Assert.Equal("done", Create(first, overwrite: false));
                Assert.Equal("done", Check(first));
            }
            using (var second = SignedIn())
            {
                Assert.Equal(ErrorCode.Migration.UserDiffer, Check(second));
                Assert.Equal(ErrorCode.Migration.DuplicateGooglePlayId, Create(second, overwrite: false));
                Assert.Equal(
                    ErrorCode.Migration.UserDiffer,
                    Await(second, static (done, fail) => QVXBase.GooglePlay.RemoveMigration(() => done(null), fail))
                );
                Assert.Equal(token, Await(second, static (done, fail) => QVXBase.GooglePlay.ApplyMigration(done, fail)));
                Assert.Equal((token, "done"), (QVXBase.UserToken, Check(second)));
            }
            using (var third = SignedIn())
            {
                Assert.Equal("done", Create(third, overwrite: true));
                Assert.Equal("done", Check(third));
            }

            // A damaged games account has lost its link, but can be linked again.
            File.WriteAllText(Path.Combine(folder.FullName, "games-account"), "noise");
            using var last = SignedIn();
            Assert.Equal(ErrorCode.Migration.NotFound, Check(last));
        }
        finally
        {
            Files.Clear(folder.FullName);
        }

        Engine SignedIn()
        {
            var device = Device();
            GPGSBridge.Service = new LocalGamesService(() => folder.FullName);
            QVXBase.GooglePlay.WebClientId = "velto";
            Assert.Equal("done", Await(device, static (done, fail) => QVXBase.GooglePlay.SignIn(() => done(null), fail)));
            return device;
        }

        static string Check(Engine engine) =>
            Await(engine, static (done, fail) => QVXBase.GooglePlay.CheckMigration(() => done(null), fail));

        static string Create(Engine engine, bool overwrite) =>
            Await(engine, (done, fail) => QVXBase.GooglePlay.CreateMigration(overwrite, () => done(null), fail));
    }

    [Theory]
    [InlineData("token"), InlineData("pexlo"), InlineData("google"), InlineData("link")]
    public void AnAccountMovesInEveryOtherWay(string way)
    {
        string token,
            key;
        using (var old = Device())
        {
            token = QVXBase.UserToken!;
            key = Await(
                old,
                (done, fail) =>
                {
                    if (way == "token")
                        QVXBase.CreateUserMigration(done, fail);
                    else if (way == "pexlo")
                        QVXBase.CreatePexloMigration("enciphered", false, () => done("enciphered"), fail);
                    else if (way == "google")
                        QVXBase.CreateGoogleMigration("enciphered", false, () => done("enciphered"), fail);
                    else
                        QVXBase.DeviceLink.CreateMigrationToken("anna", "apple pie", () => done("apple pie"), fail);
                }
            );
        }
        using var next = Device();
        Assert.Equal(token, Apply(key));
        Assert.Equal(token, QVXBase.UserToken);
        if (way != "link")
        {
            Assert.Equal(ErrorCode.Migration.NotFound, Apply("nobody's"));
            return;
        }
        Assert.Equal("done", Await(next, static (done, fail) => QVXBase.DeviceLink.Check(() => done(null), fail)));
        Assert.Equal("done", Await(next, static (done, fail) => QVXBase.DeviceLink.RemoveAll(() => done(null), fail)));
        Assert.Equal(ErrorCode.Migration.NotFound, Await(next, static (done, fail) => QVXBase.DeviceLink.Check(() => done(null), fail)));

        string Apply(string with) =>
            Await(
                next,
                (done, fail) =>
                {
                    if (way == "token")
                        QVXBase.ApplyUserMigration(with, done, fail);
                    else if (way == "pexlo")
                        QVXBase.ApplyPexloMigration(with, done, fail);
                    else if (way == "google")
                        QVXBase.ApplyGoogleMigration(with, done, fail);
                    else
                        QVXBase.DeviceLink.ApplyMigrationToken("anna", with, done, fail);
                }
            );
    }

    [Fact]
    public void TheStoreListsWhatTheServicesSell()
    {
        using var engine = Device();
        QVXBase.InitServersidePurchase(null, null);
        Product[]? products = null;
        QVXBase.GetProducts(list => products = list, null);
        engine.TurnUntil(() => products is not null, "the products");
        Assert.Contains(products!, product => product is { productId: "velto.stones.small", priceJPY: > 0, paidAmount: > 0 });
    }
}
