using QVX;
using QVX.DTO;

namespace Velto.Tests;

public class QVXBaseTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("velto").FullName;

    public void Dispose() => Files.Clear(_folder);

    Engine Start()
    {
        var engine = new Engine(new() { Storage = _folder });
        QVXBase.Init("app", "mine", QVX.Environment.Production);
        engine.Turn(3);
        return engine;
    }

    string Token(Engine engine)
    {
        string? token = null;
        QVXBase.Utility.InitUserToken(null, (_, given) => token = given, error => throw new InvalidOperationException(error.message));
        engine.Turn(3);
        return token!;
    }

    [Fact]
    public void TheAccountOutlivesTheRunAndItsSecretsStayOutOfTheLog()
    {
        var lines = new List<string>();
        void Listen(LogLevel level, string text)
        {
            lock (lines)
                lines.Add(text);
        }
        Log.Written += Listen;
        string token,
            device;
        using (var engine = Start())
        {
            token = Token(engine);
            device = QVXBase.DeviceId!;
            string? again = null;
            QVXBase.ResetUserToken(given => again = given, null);
            engine.Turn(2);
            Assert.Equal(token, again);
        }
        using (var engine = Start())
            Assert.Equal((token, device), (Token(engine), QVXBase.DeviceId));
        Log.Written -= Listen;

        lock (lines)
        {
            Assert.Contains(lines, line => line.Contains("step=create_usertoken, result=true"));
            Assert.DoesNotContain(lines, line => line.Contains(token) || line.Contains(device));
        }
        Assert.All(Directory.GetFiles(_folder), file => Assert.DoesNotContain(token, File.ReadAllText(file)));
    }

    [Fact]
    public void ADamagedAccountIsPutAsideNotOverwritten()
    {
        string token;
        using (var engine = Start())
            token = Token(engine);
        var file = Path.Combine(_folder, "account");
        var damaged = File.ReadAllBytes(file);
        damaged[^1] ^= 1;
        File.WriteAllBytes(file, damaged);
        using (var engine = Start())
            Assert.Equal(token, QVXBase.UserToken); // from the spare copy
        Assert.Equal(damaged, File.ReadAllBytes(Assert.Single(Directory.GetFiles(_folder, "*.broken"))));
    }

    [Fact]
    public void APaidPurchaseWaitsForItsDeliveryThroughARestart()
    {
        using (var engine = Start())
        {
            QVXBase.ServiceUrl = "http://127.0.0.1:1";
            QVXBase.InitServersidePurchase(null, null);
            Purchase? bought = null;
            QVXBase.Purchase("stones", "a bag of stones", "tid-1", purchase => bought = purchase, null);
            engine.Turn(2);
            Assert.Equal(("tid-1", "stones"), (bought!.tid, bought.productId));

            // Another payment now would take the place of the first.
            PurchaseError? refused = null;
            QVXBase.Purchase("stones", "a bag of stones", "tid-2", _ => Assert.Fail("sold"), error => refused = error);
            engine.Turn(2);
            Assert.Equal(ErrorCode.Purchase.AlreadyOwned, refused!.message);
        }
        using (var engine = Start())
        {
            QVXBase.InitServersidePurchase(null, null);
            Assert.Equal("tid-1", Assert.Single(QVXBase.GetUnfinishedPurchases()).tid);
            var finished = new List<string>();
            for (var i = 0; i < 2; i++)
                QVXBase.FinishServersidePurchase("stones", done => finished.Add(done.ToString()), error => finished.Add(error.message!));
            engine.Turn(2);
            Assert.Equal(["True", "Specified product ID that does not exists in saved transactions"], finished);
        }
        using (Start())
        {
            QVXBase.InitServersidePurchase(null, null);
            Assert.Empty(QVXBase.GetUnfinishedPurchases());
        }
    }

    [Fact]
    public void ADeliveryThatCantBeNotedLeavesThePurchaseUnfinished()
    {
        using var engine = Start();
        QVXBase.ServiceUrl = "http://127.0.0.1:1";
        QVXBase.InitServersidePurchase(null, null);
        QVXBase.Purchase("stones", "", "tid", null, null);
        var account = Path.Combine(_folder, "account");
        File.Delete(account);
        Directory.CreateDirectory(account); // in the way of the file
        Error? failure = null;
        QVXBase.FinishServersidePurchase("stones", _ => Assert.Fail("finished"), error => failure = error);
        engine.Turn(2);
        Assert.NotNull(failure);
        Assert.Equal("tid", Assert.Single(QVXBase.GetUnfinishedPurchases()).tid);
    }

    [Fact]
    public void WhatAnotherAccountHasPaidWaitsForIt()
    {
        using var engine = Start();
        QVXBase.ServiceUrl = "http://127.0.0.1:1";
        Token(engine);
        QVXBase.InitServersidePurchase(null, null);
        QVXBase.Purchase("stones", "", "tid", null, null);
        Assert.Single(QVXBase.GetUnfinishedPurchases());
        QVXBase.PurgeUserToken();
        Token(engine);
        Assert.Empty(QVXBase.GetUnfinishedPurchases());
        QVXBase.Purchase("stones", "", "his own", null, null);
        Assert.Equal("his own", Assert.Single(QVXBase.GetUnfinishedPurchases()).tid);
    }

    [Theory]
    [InlineData("me", false), InlineData("somebody new", true)]
    public void OnlyWhoIsSomebodyElseToTheServicesHasLostHisProgress(string now, bool isLost)
    {
        using var engine = Start();
        Token(engine);
        LostProgress.NoteLogin(isNewToServices: true);
        LostProgress.NotePlayer("me");
        Assert.False(LostProgress.IsNoticed);
        LostProgress.NoteLogin(isNewToServices: true);
        LostProgress.NotePlayer(now);
        Assert.Equal(isLost, LostProgress.IsNoticed);
    }

    [Fact]
    public void TheStoreIsClosedForServicesElsewhere()
    {
        using var engine = Start();
        QVXBase.ServiceUrl = "https://game.example";
        QVXBase.InitServersidePurchase(null, null);
        PurchaseError? refused = null;
        QVXBase.Purchase("stones", "", "tid", _ => Assert.Fail("sold"), error => refused = error);
        engine.Turn(2);
        Assert.Equal("tid", refused!.tid);
    }

    [Fact]
    public void AnswersBeforeInitWaitForIt()
    {
        using var engine = new Engine();
        var order = new List<string>();
        QVXBase.CreateUserToken(null, _ => order.Add("token"), null);
        engine.Turn(3);
        Assert.Empty(order);
        QVXBase.Init("app", "mine", QVX.Environment.Staging, () => order.Add("init"));
        engine.Turn(3);
        Assert.Equal(["token", "init"], order);
    }
}
