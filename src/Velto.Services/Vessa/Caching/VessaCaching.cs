/*
 * Keeps a dictionary from bucket to cached file, and a running sum of the space, in step with the
 * folders on the disk. A download passes through in a fixed order: IsCached tells whether it is
 * needed, DeleteCache clears an old file, BookOccupied reserves space, GetDownloadDestination
 * names the temporary file, and DefiniteOccupied moves it into place or FreeOccupied gives the
 * space back. Only Add and DeleteCache change the dictionary. Find, Add and AutoDelete expect the
 * caller to hold _gate, which the same thread may enter again.
 */
namespace Vessa;

/// <summary>The downloaded assets: one folder each, named after the asset's object; the file in it is named after its digest.</summary>
/// <remarks>
/// At the start a worker reads the folders; whoever asks before it has come to an asset reads that folder himself.
/// Downloads are placed by workers too, so everything here holds the lock.
/// </remarks>
class VessaCaching : ICachingInternal
{
    const string Tag = "Vessa/VessaBaseCaching";
    const long DefaultSpace = 1L << 30;
    static readonly string[] MediaExtensions = [".wav", ".mp3", ".ogg", ".mp4", ".mov", ".mpv", ".3gp"];

    readonly Lock _gate = new();
    readonly Dictionary<string, Storage> _storageDictionary = new(10_000);
    readonly HashSet<string> _asked = []; // what the first scan must leave alone, because its state is known better
    readonly string _saveDirectory,
        _downloadDirectory;
    readonly bool _isAutoDelete;
    readonly Marlo.ILogger _logger = VessaManager.Logger;
    /// <summary>
    /// True until the scan ends. As long as it is, a bucket missing from the dictionary may still
    /// lie on the disk, and Find has to look there.
    /// </summary>
    bool _isConstructing = true;
    int _downloads;
    TimeSpan _expirationDelay;
    /// <summary>
    /// A limit of 0 means none. The occupied space counts files in place and bookings of downloads
    /// still on their way.
    /// </summary>
    long _maximumAvailableDiskSpace,
        _spaceOccupied;

    public VessaCaching(string root, int appId, bool isAutoDelete, long maximumSpace = DefaultSpace)
    {
        _isAutoDelete = isAutoDelete;
        _maximumAvailableDiskSpace = isAutoDelete ? maximumSpace : 0;
        _saveDirectory = FileUtil.UnsafePathCombine(root, "v1", appId);
        _downloadDirectory = Path.Combine(root, "d");
        // Must be done before the scan starts, since it may rename or delete the folders that the
        // scan reads.
        PrepareDirectories(Path.Combine(root, "v1"));
        Scanned = Task.Run(Scan);
    }

    /// <summary>Ends when every folder was read.</summary>
    public Task Scanned { get; }

    // ---- start

    void PrepareDirectories(string all)
    {
        try
        {
            // Files left here by an earlier run belong to no booking of this one, so they go.
            if (Directory.Exists(_downloadDirectory))
                Directory.Delete(_downloadDirectory, recursive: true);
            Directory.CreateDirectory(all);
            var others = new DirectoryInfo(all)
                .GetDirectories()
                .Where(folder => folder.FullName != Path.GetFullPath(_saveDirectory))
                .OrderByDescending(static folder => folder.CreationTime)
                .ToList();
            // Has to be asked before the folder is created below, or nothing would ever migrate.
            // Example: with app id 9 and folders 7 (newest) and 5, folder 7 is renamed to 9 and 5
            // is deleted; if 9 exists already, both are deleted.
            if (!Directory.Exists(_saveDirectory) && others is [var latest, ..])
            {
                Info($"Migrating in-v1 cache: {latest.Name} => {Path.GetFileName(_saveDirectory)}");
                latest.MoveTo(_saveDirectory);
                others.RemoveAt(0);
            }
            Directory.CreateDirectory(_saveDirectory);
            foreach (var other in others)
            {
                Info("Deleting unknown v1 cache: " + other.Name);
                other.Delete(recursive: true);
            }
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Warn("Exception while creating cache directory: " + e);
        }
    }

    void Scan()
    {
        var clock = System.Diagnostics.Stopwatch.StartNew();
        try
        {
            var groups = new DirectoryInfo(_saveDirectory).GetDirectories();
            foreach (var folder in groups.Select(static group => group.FullName).Prepend(_saveDirectory))
                FileUtil.DeleteAllFiles(folder); // assets lie deeper
            var folders = groups.SelectMany(static group => group.EnumerateDirectories());
            Parallel.ForEach(
                folders,
                new ParallelOptions { MaxDegreeOfParallelism = 4 },
                folder =>
                {
                    // The folder is read without the lock, so that callers needn't wait for the
                    // disk. Somebody may ask for the same bucket in that time, hence the second
                    // look at _asked: without it, a stale reading could replace the newer entry or
                    // delete a folder just filled.
                    var bucket = BucketOf(folder.Name);
                    lock (_gate)
                        if (bucket is not null && _asked.Contains(bucket))
                            return;
                    var storage = bucket is null ? null : Retrieve(folder);
                    lock (_gate)
                    {
                        if (bucket is not null && _asked.Contains(bucket))
                            return;
                        if (storage is null)
                            Delete(folder, bucket is null ? "name" : "file count");
                        else
                            Add(bucket!, storage);
                    }
                }
            );
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or AggregateException)
        {
            Warn("Exception occured while initializing caching=" + e);
        }
        // Reached after a caught error as well. The flag must fall first, because
        // DeleteExpiredCaches does nothing while it is set. From here on the dictionary alone
        // answers, so _asked has no more use.
        lock (_gate)
        {
            _isConstructing = false;
            _asked.Clear();
            DeleteExpiredCaches();
            AutoDelete(0);
        }
        Info($"Vessa caching is ready: occupied={_spaceOccupied}, duration={clock.ElapsedMilliseconds}ms");
    }

    /// <summary>None for a folder that no asset has.</summary>
    static string? BucketOf(string folder)
    {
        try
        {
            return folder.Length % 2 == 0 ? VessaUtil.HexToString(folder) : null;
        }
        catch (ArgumentException)
        {
            return null;
        }
    }

    /// <summary>None for a folder that doesn't hold exactly one file, beside the date of its last use if it was ever used.</summary>
    Storage? Retrieve(DirectoryInfo folder)
    {
        FileInfo? file = null,
            meta = null;
        try
        {
            foreach (var found in folder.EnumerateFiles())
            {
                if (found.Name == Storage.MetaFileName)
                    meta = found;
                else if (file is null)
                    file = found;
                else
                    return null;
            }
            // An empty file is no asset, and a size beyond int wouldn't fit into Storage.
            if (file is null || file.Length is 0 or > int.MaxValue)
                return null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Warn($"'{folder.FullName}' can't be read: {e.Message}"); // one bad folder must not cost the others
            return null;
        }
        // A file never used since its download has no meta file and counts from its last write.
        // The date is missing only when a meta file exists but can't be read; then Use dates the
        // asset now and writes a new one, which is better than losing the asset.
        if ((meta is null ? file.LastWriteTime : Storage.ReadMeta(meta.FullName)) is { } date)
            return new(file.FullName, (int)file.Length, date);
        Warn("Meta file is corrupted and will be recoverd: path=" + meta!.FullName);
        var storage = new Storage(file.FullName, (int)file.Length, default);
        storage.Use();
        return storage;
    }

    void Delete(DirectoryInfo folder, string fault)
    {
        Info($"Delete directory with invalid {fault}: {folder.FullName}");
        try
        {
            // A read-only file would make the recursive deletion fail.
            FileUtil.RemoveReadonlyAttribute(folder.FullName);
            folder.Delete(recursive: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Warn($"'{folder.FullName}' stays: {e.Message}");
        }
    }

    void Add(string bucket, Storage storage)
    {
        // An entry that is replaced gives its size back first, otherwise the bucket would be
        // counted twice.
        if (_storageDictionary.TryGetValue(bucket, out var old))
            _spaceOccupied -= old.Size;
        _storageDictionary[bucket] = storage;
        _spaceOccupied += storage.Size;
    }

    /// <summary>
    /// The way to an entry that also works during the scan. A bucket not yet known is marked as
    /// asked, which makes the scan skip it, and its folder is read here. A second question finds it
    /// in _asked and trusts the dictionary, so each folder is read here once at most. An invalid
    /// folder is deleted, so a later download finds the place empty.
    /// </summary>
    Storage? Find(string bucket)
    {
        if (_storageDictionary.TryGetValue(bucket, out var storage) || !_isConstructing || !_asked.Add(bucket))
            return storage;
        var folder = new DirectoryInfo(FolderOf(bucket));
        if (!folder.Exists)
            return null;
        storage = Retrieve(folder);
        if (storage is null)
            Delete(folder, "file count");
        else
            Add(bucket, storage);
        return storage;
    }

    // ---- places

    static string BundleBucket(Item item) => "A" + item.objectName;

    /// <summary>
    /// The first letter keeps a bundle and a resource with the same object name in separate
    /// folders.
    /// </summary>
    static string ResourceBucket(Item item) => "R" + item.objectName;

    public static string Bucket(Item item, bool isResource) => isResource ? ResourceBucket(item) : BundleBucket(item);

    /// <summary>
    /// Since the digest is in the name, IsCached notices changed content by comparing names,
    /// without reading the file. Media resources keep their extension in lower case: "Song.MP3"
    /// with digest "abc" becomes "abc.mp3", while a bundle is just "abc".
    /// </summary>
    public static string FileName(Item item, bool isResource) =>
        isResource && Path.GetExtension(item.name).ToLowerInvariant() is var extension && MediaExtensions.Contains(extension)
            ? item.md5 + extension
            : item.md5;

    string FolderOf(string bucket)
    {
        // The last digit of the name picks the group folder, which spreads the assets: a name
        // ending in 7 lies in folder 7. Scan relies on exactly these two levels.
        var name = VessaUtil.StringToHex(bucket);
        return Path.Combine(_saveDirectory, name[^1..], name);
    }

    public string GetStorageFilePath(string bucket, string fileName) => Path.Combine(FolderOf(bucket), fileName);

    /// <summary>A new file each time: two names may share one object, and both may be on their way.</summary>
    public string GetDownloadDestination(string bucket) =>
        Path.Combine(_downloadDirectory, $"{VessaUtil.StringToHex(bucket)}.{Interlocked.Increment(ref _downloads)}");

    // ---- one asset

    public CacheState IsCached(string bucket, string fileName, long size)
    {
        lock (_gate)
        {
            if (Find(bucket) is not { } storage)
                return CacheState.None;
            // Old covers a changed size, a changed digest and an expired file alike; each still
            // takes up space until it is deleted. Damage that leaves the size as it was isn't seen
            // here, only by the digest check in Read.
            if (storage.Size != size || storage.FileName != fileName)
                return CacheState.Old;
            return IsExpired(storage) ? CacheState.Old : CacheState.Latest;
        }
    }

    /// <summary>
    /// A delay of zero means that nothing expires. With 3600 seconds, a file last used two hours
    /// ago is expired.
    /// </summary>
    bool IsExpired(Storage storage) => _expirationDelay > TimeSpan.Zero && storage.Date < DateTime.Now - _expirationDelay;

    /// <summary>Reserves space for a download; false when there is none to be had.</summary>
    public bool BookOccupied(long size)
    {
        lock (_gate)
        {
            // Makes room first, then checks, because locked files may have stayed. Booking at once
            // keeps two downloads from counting on the same free space.
            AutoDelete(size);
            if (_maximumAvailableDiskSpace > 0 && SpaceFree < size)
                return false;
            _spaceOccupied += size;
            return true;
        }
    }

    public void FreeOccupied(long size)
    {
        lock (_gate)
            _spaceOccupied -= size;
    }

    /// <summary>Moves a finished download to its place. Its space was booked before.</summary>
    public Error? DefiniteOccupied(string source, string bucket, string fileName, int size)
    {
        var destination = GetStorageFilePath(bucket, fileName);
        try
        {
            // The disk work is done outside the lock. On failure the booking stays, and the caller
            // returns it through FreeOccupied.
            Directory.CreateDirectory(Path.GetDirectoryName(destination)!);
            Files.Move(source, destination);
            lock (_gate)
            {
                // Add counts the file and the next line drops its booking: with 50 occupied, 10 of
                // them booked for this file, the sum goes to 60 and back to 50.
                Add(bucket, new(destination, size, DateTime.Now));
                _spaceOccupied -= size;
            }
            return null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            File.Delete(source);
            return new Error(DownloadErrorCode.FromIOException(e), $"Failed to move file: src={source} dst={destination} e={e}");
        }
    }

    public bool UpdateReferenceDate(string bucket)
    {
        lock (_gate)
        {
            if (Find(bucket) is not { } storage)
                return false;
            storage.Use();
            return true;
        }
    }

    /// <summary>
    /// A flag, not a count: one UnlockStorage undoes any number of locks. It isn't written to the
    /// disk, so after a restart nothing is locked, and for an unknown bucket nothing happens.
    /// </summary>
    public void LockStorage(string bucket)
    {
        lock (_gate)
            Find(bucket)?.IsLocked = true;
    }

    public bool UnlockStorage(string bucket)
    {
        lock (_gate)
        {
            if (Find(bucket) is not { } storage)
                return false;
            storage.IsLocked = false;
            return true;
        }
    }

    /// <summary>False when there is none, or it is in use.</summary>
    public bool DeleteCache(string bucket)
    {
        lock (_gate)
        {
            if (Find(bucket) is not { IsLocked: false } storage)
                return false;
            storage.EndWriting();
            try
            {
                if (Directory.Exists(FolderOf(bucket))) // somebody may have cleaned up
                    Directory.Delete(FolderOf(bucket), recursive: true);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                Warn($"Failed to remove file: path={storage.Path}, e={e.Message}");
                return false;
            }
            // Only now that the folder is gone; after a failed deletion the entry stays and its
            // space goes on being counted.
            _storageDictionary.Remove(bucket);
            _spaceOccupied -= storage.Size;
            return true;
        }
    }

    // ---- clean-up, oldest first

    public virtual int DeleteExpiredCaches()
    {
        lock (_gate)
        {
            if (_isConstructing || !_isAutoDelete || _expirationDelay == TimeSpan.Zero)
                return 0;
            // Copied to an array first, because DeleteCache changes the dictionary. The result
            // counts real deletions, so locked files are left out.
            return _storageDictionary.Where(entry => IsExpired(entry.Value)).Select(static entry => entry.Key).ToArray().Count(DeleteCache);
        }
    }

    /// <summary>Of all assets. Who deletes them one after the other lets nobody wait long for the lock.</summary>
    string[] FindBuckets()
    {
        // Must not be called with _gate held: the scan needs the lock to finish, and both would
        // wait forever.
        Scanned.Wait(); // what it has not found yet must go as well
        lock (_gate)
            return [.. _storageDictionary.Keys];
    }

    /// <summary>Deletes what lies in no bucket of these.</summary>
    public void DeleteOthers(IReadOnlySet<string> buckets)
    {
        // The set must hold full buckets, first letter included, as Bucket makes them. Locked ones
        // stay even if they aren't named.
        var others = FindBuckets().Where(bucket => !buckets.Contains(bucket)).ToArray();
        foreach (var bucket in others)
            DeleteCache(bucket);
        if (others.Length > 0)
            Info($"Deleted {others.Length} files that the list doesn't name");
    }

    /// <summary>
    /// Deletes by date of last use until the additional space fits. With a limit of 100, 90
    /// occupied and 30 wanted, files of 10 and 15 go: 80 + 30 is still too much, 65 + 30 fits. A
    /// locked file is passed over and the next one tried.
    /// </summary>
    void AutoDelete(long additionalSpace)
    {
        if (!_isAutoDelete || _maximumAvailableDiskSpace == 0 || _spaceOccupied + additionalSpace <= _maximumAvailableDiskSpace)
            return;
        foreach (var (bucket, _) in _storageDictionary.OrderBy(static entry => entry.Value.Date).ToArray())
        {
            if (_spaceOccupied + additionalSpace <= _maximumAvailableDiskSpace)
                return;
            DeleteCache(bucket);
        }
    }

    public bool CleanCache()
    {
        Info("Start cleaning cache");
        // Counting, rather than stopping at the first failure, makes sure that each bucket is
        // tried. True for an empty cache as well.
        return FindBuckets().Count(bucket => !DeleteCache(bucket)) == 0;
    }

    // ---- settings

    public bool IsReady => true;
    /// <summary>
    /// Includes space booked for downloads that haven't arrived yet.
    /// </summary>
    public long SpaceOccupied
    {
        get
        {
            lock (_gate)
                return _spaceOccupied;
        }
    }
    /// <summary>
    /// Without automatic deletion this is 0, which doesn't mean full. It turns negative when the
    /// limit is 0 or was set below what is occupied, so BookOccupied looks at the limit first.
    /// </summary>
    public long SpaceFree
    {
        get
        {
            lock (_gate)
                return _isAutoDelete ? _maximumAvailableDiskSpace - _spaceOccupied : 0;
        }
    }

    /// <summary>
    /// In seconds. Setting it deletes nothing by itself: expired files count as Old from the next
    /// IsCached on, and go with DeleteExpiredCaches.
    /// </summary>
    public int ExpirationDelay
    {
        get => (int)_expirationDelay.TotalSeconds;
        set
        {
            if (!_isAutoDelete)
                Warn("ExpirationDelay has been ignored. Because Caching Type is FullCache");
            else
                lock (_gate)
                    _expirationDelay = TimeSpan.FromSeconds(value);
        }
    }

    /// <summary>
    /// A negative value becomes 0 and so lifts the limit. A lower limit takes effect with the next
    /// booking, when AutoDelete runs.
    /// </summary>
    public long MaximumAvailableDiskSpace
    {
        get => _maximumAvailableDiskSpace;
        set
        {
            if (!_isAutoDelete)
                Warn("MaximumAvailableDiskSpace has been ignored. Because Caching Type is FullCache");
            else
                lock (_gate)
                    _maximumAvailableDiskSpace = Math.Max(0, value);
        }
    }

    // ---- by item and by name

    bool IsLatest(Item? item, bool isResource) =>
        item is not null && IsCached(Bucket(item, isResource), FileName(item, isResource), item.size) == CacheState.Latest;

    public bool IsLatestAssetBundleCached(Item item) => IsLatest(item, false);

    public virtual bool IsLatestResourceCached(Item item) => IsLatest(item, true);

    public bool IsLatestAssetBundleCached(string name) => IsLatest(Database.GetAssetBundleItemByName(name), false);

    public virtual bool IsLatestResourceCached(string name) => IsLatest(Database.GetResourceItemByName(name), true);

    public bool MarkAssetBundleAsUsed(string name) =>
        Database.GetAssetBundleItemByName(name) is { } item && UpdateReferenceDate(BundleBucket(item));

    public virtual bool MarkResourceAsUsed(string name) =>
        Database.GetResourceItemByName(name) is { } item && UpdateReferenceDate(ResourceBucket(item));

    /// <summary>
    /// Looks the item up with allowDeleted, unlike MarkAssetBundleAsUsed, so that a file can still
    /// be removed after its item was deleted from the list.
    /// </summary>
    public bool DeleteAssetBundleCached(string name) =>
        Database.GetAssetBundleItemByName(name, allowDeleted: true) is { } item && DeleteCache(BundleBucket(item));

    public virtual bool DeleteResourceCached(string name) =>
        Database.GetResourceItemByName(name, allowDeleted: true) is { } item && DeleteCache(ResourceBucket(item));

    public bool UnlockAssetBundle(Item item) => UnlockStorage(BundleBucket(item));

    /// <summary>
    /// Only works out where the file belongs; it doesn't tell whether it is there. Empty for an
    /// unknown item or one that isn't IsSafe.
    /// </summary>
    public virtual string GetResourceStoragePath(string name) =>
        Database.GetResourceItemByName(name, allowDeleted: true) is { IsSafe: true } item
            ? GetStorageFilePath(ResourceBucket(item), FileName(item, true))
            : "";

    static DataManager Database => VessaManager.Internal.DataManager;

    void Info(string text) => _logger.Log(LogLevel.Info, Tag, text);

    void Warn(string text) => _logger.Log(LogLevel.Warning, Tag, text);
}
