using Velto.Content;
using Velto.Desktop;
using Velto.Server;

switch (args)
{
    case ["serve", .. var rest]:
        return LocalServices.Serve(rest, ContentStore.Folder);
    case ["play", .. var rest]:
        return Play.Run(rest);
    default:
        Console.Error.WriteLine("play or serve");
        return 2;
}
