using System.Net;
using Microsoft.AspNetCore.Http;

namespace Velto.Server;

/// <summary>Keeps web pages out: a browser on the player's machine could reach the services for any site that he visits.</summary>
static class Doorkeeper
{
    public static Task Check(HttpContext context, RequestDelegate next, bool isLocal)
    {
        var request = context.Request;
        var isForeignPage = request.Headers.Origin is [var origin, ..] && origin != $"{request.Scheme}://{request.Host}";
        // A site can point its own name at this machine, and is then no foreign page to the browser.
        var isForeignName = isLocal && !IsThisMachine(request.Host.Host);
        if (!isForeignPage && !isForeignName)
            return next(context);
        context.Response.StatusCode = StatusCodes.Status403Forbidden;
        return Task.CompletedTask;
    }

    static bool IsThisMachine(string host) =>
        host == "localhost" || IPAddress.TryParse(host, out var address) && IPAddress.IsLoopback(address);
}
