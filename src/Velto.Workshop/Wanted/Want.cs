using System.Runtime.CompilerServices;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>An asset by its path without ".dat", and the row or the line of code that leads to it.</summary>
readonly record struct Want(Place Place, string Path)
{
    /// <param name="files">As the client's name rules give them: names, requests, or null for none.</param>
    public static IEnumerable<Want> All(Place place, params IEnumerable<object?> files) =>
        files
            .Select(static file => file is LoadAssetBundleInfo info ? info.assetBundleName : (string?)file)
            .Where(static file => file is { Length: > 0 })
            .Select(file => new Want(place, file!.Replace(".dat", "", StringComparison.Ordinal)));

    /// <summary>What each row of a table asks for.</summary>
    public static IEnumerable<Want> ByRows<T>(GameData data, Func<T, IEnumerable<object?>> files) =>
        GameRows.All(data).Where(static row => row.Row is T).SelectMany(row => All(data.PlaceOf(row.Table, row.Key), files((T)row.Row)));

    /// <summary>What the code asks for whatever the data says.</summary>
    public static IEnumerable<Want> Always(
        IEnumerable<object?> files,
        [CallerFilePath] string list = "",
        [CallerLineNumber] int line = 0
    ) => All(new($"src/Velto.Workshop/Wanted/{System.IO.Path.GetFileName(list)}", line), files);
}
