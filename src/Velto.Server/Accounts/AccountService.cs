using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using QVX;
using QVX.DTO;

namespace Velto.Server;

/// <summary>Lets a player take his account to another device by a name and a password, and lists what the simulated store sells.</summary>
/// <param name="folder">Where entries are kept. An account's token can be read only with the player's password.</param>
public sealed class AccountService(string folder, Func<Product[]> products)
{
    const int Iterations = 100_000, SaltBytes = 16, NonceBytes = 12, TagBytes = 16, OwnerBytes = 32, LongestText = 256;
    const int MostFailures = 10;
    static readonly TimeSpan FailuresLast = TimeSpan.FromMinutes(10);

    readonly ConcurrentDictionary<string, (int Count, DateTime Since)> _failures = [];

    public void Map(WebApplication app)
    {
        app.MapPost("/account/save", (HttpContext context) => Answer(context, Save));
        app.MapPost("/account/load", (HttpContext context) => Answer(context, Load));
        app.MapPost("/account/remove", (HttpContext context) => Answer(context, Remove));
        app.MapGet("/store/products", (HttpContext context) => context.Response.WriteAsync(JsonParser.ToJson(products())!));
    }

    static async Task Answer(HttpContext context, Func<AccountTransfer, (int Status, AccountTransfer? Answer)> act)
    {
        using var reader = new StreamReader(context.Request.Body);
        var question = JsonParser.ParseJson<AccountTransfer>(await reader.ReadToEndAsync());
        var (status, answer) = question is { id: { Length: > 0 and <= LongestText }, password: { Length: > 0 and <= LongestText } } ? act(question) : (StatusCodes.Status400BadRequest, null);
        context.Response.StatusCode = status;
        if (answer is not null) await context.Response.WriteAsync(JsonParser.ToJson(answer)!);
    }

    // An entry: who owns it, then the token enciphered under the password.
    (int, AccountTransfer?) Save(AccountTransfer question)
    {
        if (question.token is not { Length: > 0 and <= LongestText } token) return (StatusCodes.Status400BadRequest, null);
        var path = PathOf(question.id!);
        var owner = SHA256.HashData(Encoding.UTF8.GetBytes(token));
        if (File.Exists(path) && !File.ReadAllBytes(path).AsSpan(0, OwnerBytes).SequenceEqual(owner)) return (StatusCodes.Status403Forbidden, null);
        var plain = Encoding.UTF8.GetBytes(token);
        var entry = new byte[OwnerBytes + SaltBytes + NonceBytes + TagBytes + plain.Length];
        owner.CopyTo(entry, 0);
        RandomNumberGenerator.Fill(entry.AsSpan(OwnerBytes, SaltBytes + NonceBytes));
        using (var cipher = CipherOf(question.password!, entry))
            cipher.Encrypt(Nonce(entry), plain, Body(entry), Tag(entry));
        Directory.CreateDirectory(folder);
        File.WriteAllBytes(path + ".new", entry);
        File.Move(path + ".new", path, overwrite: true);
        return (StatusCodes.Status200OK, null);
    }

    (int, AccountTransfer?) Load(AccountTransfer question)
    {
        var path = PathOf(question.id!);
        if (!File.Exists(path)) return (StatusCodes.Status404NotFound, null);
        if (_failures.TryGetValue(path, out var failures) && failures.Count >= MostFailures && DateTime.UtcNow - failures.Since < FailuresLast) return (StatusCodes.Status429TooManyRequests, null);
        var entry = File.ReadAllBytes(path);
        var plain = new byte[Body(entry).Length];
        try
        {
            using var cipher = CipherOf(question.password!, entry);
            cipher.Decrypt(Nonce(entry), Body(entry), Tag(entry), plain);
        }
        catch (AuthenticationTagMismatchException)
        {
            _failures.AddOrUpdate(path, _ => (1, DateTime.UtcNow), (_, before) => DateTime.UtcNow - before.Since < FailuresLast ? (before.Count + 1, before.Since) : (1, DateTime.UtcNow));
            return (StatusCodes.Status403Forbidden, null);
        }
        _failures.TryRemove(path, out _);
        return (StatusCodes.Status200OK, new() { token = Encoding.UTF8.GetString(plain) });
    }

    (int, AccountTransfer?) Remove(AccountTransfer question)
    {
        var (status, _) = Load(question);
        if (status == StatusCodes.Status200OK) File.Delete(PathOf(question.id!));
        return (status, null);
    }

    string PathOf(string id) => Path.Combine(folder, Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(id))));

    static AesGcm CipherOf(string password, byte[] entry) =>
        new(Rfc2898DeriveBytes.Pbkdf2(password, entry.AsSpan(OwnerBytes, SaltBytes), Iterations, HashAlgorithmName.SHA256, 32), TagBytes);

    static Span<byte> Nonce(byte[] entry) => entry.AsSpan(OwnerBytes + SaltBytes, NonceBytes);
    static Span<byte> Tag(byte[] entry) => entry.AsSpan(OwnerBytes + SaltBytes + NonceBytes, TagBytes);
    static Span<byte> Body(byte[] entry) => entry.AsSpan(OwnerBytes + SaltBytes + NonceBytes + TagBytes);
}
