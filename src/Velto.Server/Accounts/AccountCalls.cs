using System.Net;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;

namespace Velto.Server;

/// <summary>What the base SDK asks for: moving an account to another device, and the wares of the simulated store.</summary>
static class AccountCalls
{
    const int LongestText = 512;

    /// <remarks>The SDK reads its records by the exact names of their members.</remarks>
    sealed record Transfer(string? Id, string? Password, string? Token);

    public static void Map(WebApplication app, GameApi api)
    {
        app.MapPost("/account/save", async (HttpContext context) => await Read(context) is not { Token.Length: > 0 and <= LongestText } asked ? Results.BadRequest()
            : Find(api, asked) is { } old && old.Open(asked.Password!) == null ? Results.StatusCode(StatusCodes.Status403Forbidden)      // the name is somebody else's
            : Keep(api, Account.Seal(asked.Id!, asked.Password!, asked.Token)));

        app.MapPost("/account/load", async (HttpContext context) => await Read(context) is not { } asked ? Results.BadRequest()
            : Find(api, asked) is not { } account ? Results.NotFound()
            : account.Open(asked.Password!) is not { } token ? Results.StatusCode(StatusCodes.Status403Forbidden)
            : Results.Json(new Transfer(null, null, token), new System.Text.Json.JsonSerializerOptions()));

        app.MapPost("/account/remove", async (HttpContext context) => await Read(context) is not { } asked ? Results.BadRequest()
            : Find(api, asked) is not { } account ? Results.NotFound()
            : account.Open(asked.Password!) == null ? Results.StatusCode(StatusCodes.Status403Forbidden)
            : Remove(api, account));

        app.MapGet("/store/products", (HttpContext context) => !IsNear(context) ? Results.StatusCode(StatusCodes.Status403Forbidden)
            : Results.Text(QVX.JsonParser.ToJson(api.Data.All<ProductRow>().Select(product => new QVX.DTO.Product
            {
                productId = product.product_id, title = product.title, description = product.description, paidAmount = product.paid, earnedAmount = product.earned,
                price = product.price, priceJPY = product.price, priceString = "$" + (product.price / 100m).ToString("0.00", System.Globalization.CultureInfo.InvariantCulture),
            }).ToArray())!, "application/json"));
    }

    /// <summary>Nothing is paid in the simulated store, so only this machine buys there.</summary>
    internal static bool IsNear(HttpContext context) => context.Connection.RemoteIpAddress is { } address && IPAddress.IsLoopback(address);

    static async Task<Transfer?> Read(HttpContext context)
    {
        try
        {
            var asked = await context.Request.ReadFromJsonAsync<Transfer>();
            return asked is { Id.Length: > 0 and <= LongestText, Password.Length: > 0 and <= LongestText } ? asked : null;
        }
        catch (Exception fault) when (fault is System.Text.Json.JsonException or InvalidOperationException)
        {
            return null;
        }
    }

    static Account? Find(GameApi api, Transfer asked) => api.Between(store => store.Peek<Account>(Account.IdOf(asked.Id!)));

    static IResult Keep(GameApi api, Account account) => api.Between(store =>
    {
        store.Add(account);
        return Results.Json(new { });
    });

    static IResult Remove(GameApi api, Account account) => api.Between(store =>
    {
        store.Remove(account);
        return Results.Json(new { });
    });
}
