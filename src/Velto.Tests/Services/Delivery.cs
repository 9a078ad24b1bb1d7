using Google.Protobuf;
using Microsoft.AspNetCore.Http;
using Vessa.Proto;

namespace Velto.Tests;

/// <summary>A delivery service over files that the test makes up.</summary>
sealed class Delivery : IDisposable
{
    readonly Host _host;
    public readonly Database List = new() { Revision = 1 };
    public readonly Dictionary<string, byte[]> Objects = [];
    public readonly List<string> Asked = [];

    /// <summary>Takes the place of the file's ordinary answer.</summary>
    public Func<HttpContext, byte[], Task>? Trouble;
    public Func<string, string>? Address;

    public Delivery() => _host = new(Answer);

    public string Url => _host.Url;

    public void Dispose() => _host.Dispose();

    public Data Add(string name, byte[] file, params Data[] needs)
    {
        var digest = Marlo.MD5.Hash(file);
        Objects[digest] = file;
        var data = new Data
        {
            Id = List.AssetBundleList.Count + 1,
            Name = name,
            Size = file.Length,
            Md5 = digest,
            ObjectName = digest,
        };
        data.Dependencie.Add(needs.Select(need => need.Id));
        List.AssetBundleList.Add(data);
        return data;
    }

    async Task Answer(HttpContext context)
    {
        var path = context.Request.Path.Value!;
        lock (Asked)
            Asked.Add(path);
        if (path.StartsWith("/v1/revision/"))
            await context.Response.BodyWriter.WriteAsync(new Database { Revision = List.Revision }.ToByteArray());
        else if (path.StartsWith("/v1/list/"))
            await context.Response.BodyWriter.WriteAsync(List.ToByteArray());
        else if (path.StartsWith("/v1/") && HttpMethods.IsGet(context.Request.Method))
            context.Response.Redirect($"/files/{path.Split('/')[^1]}");
        else if (path.StartsWith("/v1/"))
        {
            var names = (await new StreamReader(context.Request.Body).ReadToEndAsync()).Split(',');
            var urls = new UrlList { Url = { names.Select(name => new Url { Url_ = Address?.Invoke(name) ?? $"{Url}/files/{name}" }) } };
            await context.Response.BodyWriter.WriteAsync(urls.ToByteArray());
        }
        else
        {
            var file = Objects[path.Split('/')[^1]];
            if (Trouble is { } trouble)
                await trouble(context, file);
            else
                await context.Response.BodyWriter.WriteAsync(file);
        }
    }
}
