using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.Extensions.Logging;
using QVX;
using QVX.DTO;
using Velto.Server;

namespace Velto.Tests;

public class AccountTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("velto").FullName;
    readonly WebApplication _app;

    public AccountTests()
    {
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.ClearProviders();
        builder.WebHost.UseUrls("http://127.0.0.1:0");
        _app = builder.Build();
        new AccountService(_folder, static () => [new Product { productId = "stones", priceJPY = 120 }]).Map(_app);
        _app.StartAsync().GetAwaiter().GetResult();
    }

    public void Dispose()
    {
        _app.DisposeAsync().AsTask().GetAwaiter().GetResult();
        Directory.Delete(_folder, recursive: true);
    }

    Engine Device()
    {
        var engine = new Engine();
        QVXBase.ServiceUrl = _app.Urls.First();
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
        Assert.All(Directory.GetFiles(_folder), file => Assert.DoesNotContain(token, System.Text.Encoding.Latin1.GetString(File.ReadAllBytes(file))));
        using var next = Device();
        string Apply(string name, string password) => Await(next, (done, fail) => QVXBase.ApplyAccountMigration(name, password, done, fail));
        Assert.Equal(ErrorCode.Migration.VerificationFailed, Apply("anna", "first"));
        Assert.Equal(ErrorCode.Migration.NotFound, Apply("ben", "apple pie"));
        Assert.Equal(ErrorCode.Migration.VerificationFailed, Await(next, (done, fail) => QVXBase.CreateAccountMigration("anna", "mine now", () => done(null), fail)));
        Assert.NotEqual(token, QVXBase.UserToken);
        Assert.Equal(token, Apply("anna", "apple pie"));
        Assert.Equal(token, QVXBase.UserToken);
    }

    [Fact]
    public void TheStoreListsWhatTheServicesSell()
    {
        using var engine = Device();
        QVXBase.InitServersidePurchase(null, null);
        Product[]? products = null;
        QVXBase.GetProducts(list => products = list, null);
        engine.TurnUntil(() => products is not null, "the products");
        Assert.Equal(("stones", 120), (Assert.Single(products!).productId, products![0].priceJPY));
    }
}
