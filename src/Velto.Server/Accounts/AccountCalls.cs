using System.Net;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using QVX;

namespace Velto.Server;

/// <summary>What the base SDK asks for: moving an account to another device, and the wares of the simulated store.</summary>
static class AccountCalls
{
    const int LongestText = 512;

    public static void Map(WebApplication app, GameApi api)
    {
        var guesses = new Guesses(api);
        app.MapPost(
            "/account/save",
            async (HttpContext context) =>
            {
                if (await Read(context) is not { token.Length: > 0 and <= LongestText } asked)
                    return Results.BadRequest();
                // Only the password lets one player put himself in another's place.
                if (Find(api, asked) is { } old && !old.BelongsTo(asked.token))
                {
                    if (!guesses.MayTry(old))
                        return Results.StatusCode(StatusCodes.Status429TooManyRequests);
                    if (old.Open(asked.password!) is null)
                        return Results.StatusCode(StatusCodes.Status403Forbidden);
                    guesses.WasRight(old);
                    if (!asked.overwrite)
                        return Results.StatusCode(StatusCodes.Status409Conflict);
                }
                return Keep(api, Account.Seal(asked.id!, asked.password!, asked.token));
            }
        );

        MapWithPassword(
            "/account/load",
            static (_, token) => Results.Text(JsonParser.ToJson(new AccountTransfer { token = token })!, "application/json")
        );
        MapWithPassword("/account/remove", (account, _) => Remove(api, account));

        void MapWithPassword(string path, Func<Account, string, IResult> opened) =>
            app.MapPost(
                path,
                async (HttpContext context) =>
                {
                    if (await Read(context) is not { } asked)
                        return Results.BadRequest();
                    if (Find(api, asked) is not { } account)
                        return Results.NotFound();
                    if (!guesses.MayTry(account))
                        return Results.StatusCode(StatusCodes.Status429TooManyRequests);
                    if (account.Open(asked.password!) is not { } token)
                        return Results.StatusCode(StatusCodes.Status403Forbidden);
                    guesses.WasRight(account);
                    return opened(account, token);
                }
            );

        app.MapGet(
            "/store/products",
            (HttpContext context) =>
                !IsNear(context)
                    ? Results.StatusCode(StatusCodes.Status403Forbidden)
                    : Results.Text(
                        JsonParser.ToJson(
                            api.Data.All<ProductRow>()
                                .Select(product => new QVX.DTO.Product
                                {
                                    productId = product.product_id,
                                    title = product.title,
                                    description = product.description,
                                    paidAmount = product.paid,
                                    earnedAmount = product.earned,
                                    price = product.price,
                                    priceJPY = product.price,
                                    priceString =
                                        "$" + (product.price / 100m).ToString("0.00", System.Globalization.CultureInfo.InvariantCulture),
                                })
                                .ToArray()
                        )!,
                        "application/json"
                    )
        );
    }

    /// <summary>Nothing is paid in the simulated store, so only this machine buys there.</summary>
    internal static bool IsNear(HttpContext context) => context.Connection.RemoteIpAddress is { } address && IPAddress.IsLoopback(address);

    static async Task<AccountTransfer?> Read(HttpContext context)
    {
        using var body = new StreamReader(context.Request.Body);
        var asked = JsonParser.ParseJson<AccountTransfer>(await body.ReadToEndAsync());
        return asked is { id.Length: > 0 and <= LongestText, password.Length: > 0 and <= LongestText } ? asked : null;
    }

    static Account? Find(GameApi api, AccountTransfer asked) => api.Between(store => store.Peek<Account>(Account.IdOf(asked.id!)));

    static IResult Keep(GameApi api, Account account) =>
        api.Between(store =>
        {
            store.Add(account);
            return Results.Json(new { });
        });

    static IResult Remove(GameApi api, Account account) =>
        api.Between(store =>
        {
            store.Remove(account);
            return Results.Json(new { });
        });
}
