/*
 * Spoils files in a temporary folder between two runs and checks what the next run makes of them.
 * Each test lets a server, a game or a store write its files, calls Damage, and opens the same
 * folder again. Players and accounts have to return from their other copy, the chat's certificate
 * is made anew, and the chat history loses only the torn message. Server and game are closed
 * before each damage, because PlayerId and Play dispose of them.
 */
using System.Security.Cryptography.X509Certificates;
using Velto.Desktop;
using Velto.Server;
using Whisko.Transport;

namespace Velto.Tests;

/// <summary>Files that were cut, emptied, garbled or removed between two sittings.</summary>
public sealed class DamagedFilesTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("velto-damaged-").FullName;

    public void Dispose() => Files.Clear(_folder);

    /// <summary>
    /// The file must exist, or reading it throws, so a wrong name can't pass as damage. Halving 101
    /// bytes keeps the first 50. Garbling keeps the length and uses a fixed seed, so each run sees
    /// the same bytes.
    /// </summary>
    void Damage(string name, string how)
    {
        var file = Path.Combine(_folder, name);
        var bytes = File.ReadAllBytes(file);
        File.Delete(file);
        if (how == "garbled")
            new Random(1).NextBytes(bytes);
        if (how != "removed")
            File.WriteAllBytes(
                file,
                how == "emptied" ? []
                    : how == "halved" ? bytes[..(bytes.Length / 2)]
                    : bytes
            );
    }

    [Theory, InlineData("emptied"), InlineData("halved"), InlineData("garbled"), InlineData("removed")]
    public void ThePlayersComeBackFromTheLastGoodCopy(string how)
    {
        var before = PlayerId();
        // There is nothing to tell before the damage. After the recovery the notice is given once,
        // and taking it uses it up.
        Assert.False(SpareCopy.TakeNotice(_folder));
        Damage("players.db", how);
        Assert.Equal(before, PlayerId());
        Assert.True(SpareCopy.TakeNotice(_folder));
        Assert.False(SpareCopy.TakeNotice(_folder));

        string PlayerId()
        {
            using var server = SteadyServer.Start(new() { DataFolder = _folder });
            using var client = new ApiClient(server).Login();
            return client.UserId;
        }
    }

    [Theory]
    [InlineData("account", "halved"), InlineData("account", "removed")]
    [InlineData("account.key", "emptied"), InlineData("account.key", "removed")]
    public void OneDamagedFileOfTheAccountLosesNothing(string name, string how)
    {
        var before = Play("see HomeView");
        Damage(name, how);
        Assert.Equal(before, Play("see HomeView"));
        Damage("account-spare", "garbled"); // the first copy was mended
        Assert.Equal(before, Play("see HomeView"));
    }

    [Theory, InlineData("account", "account-spare"), InlineData("services/players.db", "services/players.db.spare")]
    public void WhoHasLostBothCopiesIsAskedUntilHeAnswers(string first, string second)
    {
        var before = Play("see HomeView");
        Damage(first, "emptied");
        Damage(second, first == "account" ? "emptied" : "removed");
        // Saying no must settle nothing: the next start asks again. Only yes makes a new player,
        // and his id must then last.
        Play("see \"Begin anew instead?\"", "tap NO", "see TITLE_TAP_TO_START");
        var after = Play("see \"Begin anew instead?\"", "tap YES", "see HomeView");
        Assert.NotEqual(before, after);
        Assert.Equal(after, Play("see HomeView"));
    }

    /// <summary>
    /// One whole sitting from the title screen on, which must end without errors. The player's id
    /// is read while the game is still open.
    /// </summary>
    string? Play(params string[] steps)
    {
        using var game = new ScriptedGame(new() { Storage = _folder });
        foreach (var step in (string[])["patience 120", "tap TITLE_TAP_TO_START", .. steps])
            game.Journey.Do(step);
        Assert.Empty(game.Errors);
        return ServiceContainer.WorkManager.UserProfileDataManager.GetMyUserId();
    }

    [Theory, InlineData("emptied"), InlineData("halved"), InlineData("removed")]
    public void TheChatsAuthorityIsMadeAgain(string how)
    {
        var first = new LocalCertificate(_folder).Certificate.Thumbprint;
        Assert.Equal(first, new LocalCertificate(_folder).Certificate.Thumbprint);
        Damage("cacert.pem", how);
        var again = new LocalCertificate(_folder);
        Assert.NotEqual(first, again.Certificate.Thumbprint);
        // The new certificate must come from the new authority file, so its issuer has to be that
        // file's subject.
        Assert.Equal(again.Certificate.Issuer, X509CertificateLoader.LoadCertificateFromFile(again.AuthorityFile).Subject);
    }

    [Fact]
    public void AMessageBehindATornOneIsKept()
    {
        // Opens the history afresh for each step, so whatever a later step sees must have come
        // from the disk.
        ChatHistory<Publish> Restarted() => new(_folder, kept: 10);
        Restarted().Add("all", new() { UserInput = "one" });
        Restarted().Add("all", new() { UserInput = "a long one that is torn" });
        // The second message is much longer than the first, so the cut falls inside it and leaves
        // "one" whole. The third is then written behind the torn end and must still be readable.
        Damage(Path.GetFileName(Directory.GetFiles(_folder).Single()), "halved");
        Restarted().Add("all", new() { UserInput = "three" });
        Assert.Equal(["one", "three"], Restarted().Of("all").Select(static message => message.UserInput));
    }
}
