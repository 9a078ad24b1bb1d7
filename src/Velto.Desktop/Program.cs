using Velto;
using Velto.Content;
using Velto.Desktop;
using Velto.Server;

DeviceCulture.SetAside();
try
{
    switch (args)
    {
        case ["serve", .. var rest]:
            return LocalServices.Serve(rest, ContentStore.Folder);
        case ["play", .. var rest]:
            return Play.Run(rest);
        case []: // a published game is started with a double click
            return Play.Run([]);
        default:
            Console.Error.WriteLine("play or serve");
            return 2;
    }
}
catch (Exception fault) when (fault is DisplayException or IOException or InvalidDataException or UnauthorizedAccessException)
{
    var message = $"Velto can't go on. {fault.Message}";
    Console.Error.WriteLine(message);
    // Published for Windows it has no console, and the player would only see that nothing happens.
    if (args is not ["serve", ..] && Console.OpenStandardError() == Stream.Null)
        Display.Tell(message);
    return 1;
}
