using Velto.Server;
using static Velto.Server.Mischief.Fate;

namespace Velto.Tests;

public sealed class ApiClientTests : IDisposable
{
    readonly GameServer _server = SteadyServer.Start(new() { Mischief = new() });

    Mischief Mischief => _server.Settings.Mischief!;

    public void Dispose() => _server.Dispose();

    static WorkManager Works => ServiceContainer.WorkManager;
    static ApiConnectionManager Calls => ServiceContainer.ApiConnectionManager;

    [Fact]
    public void APlayerLogsInAndFindsEverythingHeNeeds()
    {
        var folder = Directory.CreateTempSubdirectory("velto-client-").FullName;
        using (var session = new GameSession(_server, folder).Enter())
        {
            Assert.NotEmpty(Works.WeaponDataManager.GetAllDataList());
            Assert.NotEmpty(Works.UserWeaponDataManager.GetAllDataList());
            Assert.Equal(
                VeltoCommonSetting.deck.DECK_CHARACTER_MAX_COUNT,
                Works.UserDeckDataManager.GetCurrentDeckData()!.CharacterList.Length
            );
            Assert.True(Works.UserPointDataManager.GetCurrentRank() > 0);
            Assert.DoesNotContain(session.Lines, line => line.StartsWith("Error"));
        }

        // The second time all tables are here already.
        using (var session = new GameSession(_server, folder).Enter())
        {
            var changed = 0;
            ServiceContainer.VeltoMasterDataManager.OnAnyMasterChanged += () => changed++;
            session.Succeed(Calls.StartUpMasterApiConnection.ExecuteStartUp);
            Assert.Equal(0, changed);
            Assert.NotEmpty(Works.WeaponDataManager.GetAllDataList());
        }
        Files.Clear(folder);
    }

    [Fact]
    public void ABrokenStoreIsFilledAgainAndTheSettingsStay()
    {
        var folder = Directory.CreateTempSubdirectory("velto-client-").FullName;
        string[] files;
        int weapons;
        using (new GameSession(_server, folder).Enter())
        {
            weapons = Works.WeaponDataManager.GetAllDataList().Count;
            VeltoUserDataStorageUtility.SaveStorage(VeltoMachineStorageKey.SOUND_CONFIG, new AudioSettingData { bgmVolume = 0.25f });
            files = [.. Directory.GetFiles(DataStorageUtils.MakeStorageDirPath(StorageSpace.MASTER)).Order()];
        }
        var whole = Array.ConvertAll(files, File.ReadAllBytes);

        // Empty, cut short, overwritten, gone; every fifth is spared, so that tables and hashes break apart from each other.
        foreach (var (i, file) in files.Index())
            if (i % 5 == 3)
                File.Delete(file);
            else if (i % 5 < 3)
                File.WriteAllBytes(
                    file,
                    (i % 5) switch
                    {
                        0 => [],
                        1 => whole[i][..^5],
                        _ => new byte[whole[i].Length],
                    }
                );

        using (new GameSession(_server, folder).Enter())
        {
            Assert.Equal(weapons, Works.WeaponDataManager.GetAllDataList().Count);
            Assert.Equal(0.25f, VeltoUserDataStorageUtility.GetStorage<AudioSettingData>(VeltoMachineStorageKey.SOUND_CONFIG)!.bgmVolume);
        }
        Assert.Equal(whole, Array.ConvertAll(files, File.ReadAllBytes));
        Files.Clear(folder);
    }

    [Fact]
    public void EveryKeyOfTheTableArrivesWithWordsOfItsOwn()
    {
        using var session = new GameSession(_server).Enter();
        foreach (var row in ApiErrorUtility.ErrorHandlingDatas)
        {
            Mischief.Begin(Refuse, key: row.ErrorCode);
            var error = session.Fail((onSuccess, onFail) => Calls.NoticeUserApiConnection.ExecuteNoticeRead(onSuccess, onFail, null));
            Assert.Same(row, ApiErrorUtility.GetErrorHandlingData(error));

            error.ErrorResponse!.id = 4711;
            var text = ApiErrorUtility.GetVeltoErrorCodeToCreateMessage(row, error.ErrorResponse);
            var own = row.ErrorMsgFormatType == ErrorMsgFormatType.COMMON ? text : ApiErrorUtility.GetVeltoErrorCodeToI18Message(row);
            Assert.True(own is { Length: > 0 } && text!.Contains(own) && !text.Contains('{'), $"{row.ErrorCode}: {text}");
            Assert.Equal(row.ErrorMsgFormatType != ErrorMsgFormatType.CONTENT_AND_HIDE_ERROR_CODE, text!.Contains("4711"));
        }
    }

    [Fact]
    public void AnAnswerThatWasLostIsRepeatedWithoutASecondEffect()
    {
        using var session = new GameSession(_server).Enter();
        var spare = Works.UserWeaponDataManager.GetAllDataList().Find(weapon => !weapon.IsInstalled && !weapon.IsLock)!;
        var gold = Works.UserPointDataManager.GetCurrentGold();
        var outcomes = new List<ErrorData?>();
        session.Await<ErrorData?>(done =>
        {
            Mischief.Begin(Lose);
            Calls.WeaponUserApiConnection.ExecuteSell(
                [spare],
                () =>
                {
                    outcomes.Add(null);
                    done(null);
                },
                error =>
                {
                    outcomes.Add(error);
                    Mischief.Recover();
                    error.Retry!();
                },
                null
            );
        });
        Assert.Equal(2, outcomes.Count);
        Assert.Equal(ErrorActionType.DO_RETRY, ApiErrorUtility.GetErrorHandlingData(outcomes[0]!)!.ErrorActionType);
        var earned = Works.UserPointDataManager.GetCurrentGold() - gold;
        Assert.Equal(GameSession.User.weaponSell.gold, earned);
        Assert.True(earned > 0);
        Assert.Null(Works.UserWeaponDataManager.GetData(spare.UserWeaponId));
    }

    [Fact]
    public void AnotherAccountFindsNothingOfTheLastOne()
    {
        using var session = new GameSession(_server).Enter("anna");
        session.Succeed((onSuccess, onFail) => Calls.GuildUserApiConnection.ExecuteGetWarpMaterials(_ => onSuccess(), onFail, null));
        session.Succeed((onSuccess, onFail) => Calls.BlackListUserApiConnection.ExecuteGetBlackList(onSuccess, onFail, null));
        var (ropes, anna) = (0, Works.UserProfileDataManager.GetMyUserId());
        ServiceContainer.VeltoUserDataManager.OnGuildGetWarpMaterialsResponseDtoChanged += () => ropes++;

        session.Enter("anna");
        Assert.NotNull(GameSession.User.userGetBlacklist);
        session.Enter("ben");
        Assert.NotEqual(anna, Works.UserProfileDataManager.GetMyUserId());
        Assert.NotNull(GameSession.User.userGetQuest);
        Assert.Null(GameSession.User.userGetBlacklist);
        Assert.Equal(1, ropes);
    }

    [Fact]
    public void WhatWasAskedBeforeALoginIsNotHeardAfterIt()
    {
        using var session = new GameSession(_server).Enter("anna");
        ErrorData? end = null;
        Mischief.Begin(Hang, "user.getBlacklist");
        Calls.BlackListUserApiConnection.ExecuteGetBlackList(() => end = new(), error => end = error, null);
        session.Until(() => Mischief.HasStruck);
        session.Enter("ben");
        Mischief.Recover();
        session.Until(() => end is not null);
        Assert.Null(GameSession.User.userGetBlacklist);
        Assert.True(end!.IsCanceled);
    }

    [Fact]
    public void EveryKindOfFailureHasItsWayOut()
    {
        using var session = new GameSession(_server).Enter();
        (string, ErrorActionType) Outcome(Mischief.Fate? fate, Action<Action, Action<ErrorData>> call)
        {
            if (fate is not null)
                Mischief.Begin(fate.Value);
            var row = ApiErrorUtility.GetErrorHandlingData(session.Fail(call))!;
            return (row.ErrorCode, row.ErrorActionType);
        }

        Assert.Equal(
            ("present.invalid_present_id", ErrorActionType.DO_ANY_PROCESSING),
            Outcome(null, (onSuccess, onFail) => Calls.PresentUserApiConnection.ExecuteOpen("nothing", new([], 1), onSuccess, onFail, null))
        );
        Assert.Equal(("network.timeout", ErrorActionType.DO_RETRY), Outcome(Lose, Calls.StartUpMasterApiConnection.ExecuteStartUp));
        Assert.Equal(
            ("common.errors", ErrorActionType.TO_TITLE),
            Outcome(Garble, (onSuccess, onFail) => Calls.NoticeUserApiConnection.ExecuteNoticeRead(onSuccess, onFail, null))
        );

        // Nobody is told of what the player called off himself.
        Mischief.Begin(Hang);
        var canceled = session.Await<IVeltoApiRequestOp<UserDataResponseDto>>(done => VeltoApiClient.ExecuteUser([], done).Cancel());
        Assert.Null(ApiErrorUtility.GetErrorHandlingData(ErrorData.Of(canceled)));
    }

    sealed class Device(TimeProvider services) : TimeProvider
    {
        public TimeSpan Ahead;

        public override DateTimeOffset GetUtcNow() => services.GetUtcNow() + Ahead;
    }

    [Fact]
    public void OnlyAWrongClockIsPutRight()
    {
        using var session = new GameSession(_server);
        var clock = (ClockFrom)_server.Settings.Clock;
        clock.Passed = static () => default;
        var device = new Device(clock);
        DateUtils.Follow(device);
        session.Succeed(Ask);
        Mischief.Begin(Hang, "maintenance");
        session.Succeed(
            (onSuccess, onFail) =>
            {
                Ask(onSuccess, onFail);
                session.Until(() => Mischief.HasStruck);
                device.Ahead = TimeSpan.FromMinutes(1); // so long is the answer on its way
                Mischief.Recover();
            }
        );
        Assert.Equal(device.Ahead.TotalMilliseconds, Ahead());

        session.Succeed(Ask);
        Assert.Equal(0, Ahead());

        static void Ask(Action onSuccess, Action<ErrorData> onFail) =>
            Calls.MaintenanceApiConnection.ExecuteCheckMaintenance(_ => onSuccess(), error => onFail(error));

        double Ahead() => DateUtils.Now() - clock.GetUtcNow().ToUnixTimeMilliseconds();
    }

    [Fact]
    public void AServiceThatKeepsSilentIsLeftAfterAWhile()
    {
        using var session = new GameSession(_server, timeout: 1);
        Mischief.Begin(Hang);
        var silent = session.Await<IVeltoApiRequestOp<MaintenanceResponseDto>>(done =>
            VeltoApiClient.ExecuteMaintenance(new() { method = "maintenance.get" }, done)
        );
        Assert.True(silent is { IsTimeout: true, IsInternetReachable: true, StatusCode: 0, IsError: true });
    }
}
