using Velto.Workshop;

namespace Velto.Tests;

public class RecordWireTests
{
    static readonly VeltoApiSerializer Serializer = new();

    static byte[] Bytes(string hex) => Convert.FromHexString(hex.Replace(" ", ""));

    static string Hex<T>(T value) => Convert.ToHexString(Serializer.Get<T>().Pack(value));

    static T Read<T>(string hex) => Serializer.Get<T>().Unpack(Bytes(hex));

    static IEnumerable<Type> AllRecords =>
        typeof(ApiRecord)
            .Assembly.GetTypes()
            .Where(type => !type.IsAbstract && type.IsSubclassOf(typeof(ApiRecord)) && !type.IsAssignableTo(typeof(UserDataRequestDto)));

    [Theory]
    // csharpier-ignore
    [InlineData(-1, "FF"), InlineData(127, "7F"), InlineData(128, "D10080"), InlineData(200, "D100C8"), InlineData(-33, "D0DF"), InlineData(-129, "D1FF7F")]
    [InlineData(40_000, "D200009C40"), InlineData(2_147_483_648, "D30000000080000000"), InlineData(-2_147_483_649, "D3FFFFFFFF7FFFFFFF")]
    public void NumbersTakeTheShortestSignedForm(long number, string hex) => Assert.Equal("91" + hex, Hex<List<object>>([number]));

    [Fact]
    public void RecordsTravelAsArraysOfAllMembers()
    {
        Assert.Equal("93C0C390", Hex(new AdvReadResponseDto { isFirstClear = true, rewards = [] }));
        Assert.Equal("92C0A568656C6C6F", Hex(new AssetMasterResponseDto { hash = "hello" }));
        var many = Serializer.Get<UserDataResponseDto>().Pack(new() { bannerList = new() });
        Assert.Equal("DC0091C091C0C0", Convert.ToHexString(many[..7]));
        Assert.Equal(3 + 145 + 1, many.Length);
    }

    [Fact]
    public void EnvelopesTravelAsMaps()
    {
        Assert.Equal(
            "83A4636F6465B56E6574776F726B2E6E6F745F726561636861626C65A2696400A76D657373616765C0",
            Hex(new ErrorResponseDto { code = "network.not_reachable" })
        );
        Assert.Equal(
            "83A46461746182A468617368C0A36B6579AE636F6D6D6F6E5F73657474696E67A66D6574686F64AA6D61737465722E676574A873657175656E636500",
            Hex(
                new MasterRequestDto
                {
                    method = "master.get",
                    data = new() { key = "common_setting" },
                }
            )
        );
    }

    [Fact]
    public void ParametersTravelByPositionAndKind()
    {
        static string Data(UserDataRequestDto request) => Hex(request)[12..^(2 * (8 + request.method.Length + 10))];
        Assert.Equal("91C0", Data(new ExchangeMarkReadRequestDto(null, 0)));
        Assert.Equal("90", Data(new ItemCheckRequestDto(0)));
        Assert.Equal("92A151C3", Data(new AdvReadRequestDto("Q", true, 0)));
        Assert.Equal("91" + "91" + "93A47465726D01C0", Data(new PresentListRequestDto([new() { tab = "term", page = 1 }], 0)));
        Assert.Equal("92A16292A175A176", Data(new BattleGetUsersInfoRequestDto("b", ["u", "v"], 0)));
        var request = new AdvReadRequestDto("Q", true, 3) { method = "other" };
        Assert.Equal("adv.read", request.method);
    }

    [Fact]
    public void BatchesAreMapsOfCallsWhichTheServerReads()
    {
        var bytes = Serializer
            .Get<Dictionary<string, UserDataRequestDto>>()
            .Pack(new() { ["itemUse"] = new ItemUseRequestDto("potion", 2) });
        var call = Assert.Single(Serializer.Get<Dictionary<string, UserDataRequestDto>>().Unpack(bytes));
        Assert.Equal(
            ("itemUse", "item.use", 2, "potion"),
            (call.Key, call.Value.method, call.Value.sequence, Assert.Single(call.Value.data))
        );
    }

    [Theory]
    [InlineData("90", false, null)] // short array: the rest keeps its defaults
    // csharpier-ignore
    [InlineData("93C0C0C0", false, null)]                                                       // nil leaves numbers, flags and lists as they are
    [InlineData("95C0C390920102A0", true, 0)] // surplus items are skipped whole
    [InlineData("82AC69734669727374436C656172C3A178920102", true, null)] // map with an unknown key
    [InlineData("83AC69734669727374436C656172C3AC69734669727374436C656172C0A77265776172647390", true, 0)] // a later nil changes nothing
    public void ReadersAreTolerant(string hex, bool isFirstClear, int? rewards)
    {
        var read = Read<AdvReadResponseDto>(hex);
        Assert.Equal((isFirstClear, rewards), (read.isFirstClear, read.rewards?.Count));
    }

    [Theory]
    [InlineData("9392A3616263", "AdvReadSetSkillResponseData", "skill_id")] // ends too early
    [InlineData("93C0C307", "AdvReadResponseDto", "rewards")] // a number where a list belongs
    [InlineData("93C001C0", "AdvReadResponseDto", "isFirstClear")] // a number where a flag belongs
    [InlineData("9305C3C0", "AdvReadSetSkillResponseData", "MemberName")] // a number where a record belongs
    [InlineData("9392A161C1C3C0", "AdvReadSetSkillResponseData", "skill_id")] // a byte that means nothing
    [InlineData("81C0C3", "AdvReadResponseDto", "MemberName")] // nil as a name
    [InlineData("93C0C3DD7FFFFFFF", "AdvReadResponseDto", "rewards")] // two billion rewards
    [InlineData("9391DBFFFFFFF0C3C0", "AdvReadSetSkillResponseData", "character_id")] // a text of four gigabytes
    public void FaultyDataNamesRecordAndMember(string hex, string record, string member)
    {
        var before = GC.GetAllocatedBytesForCurrentThread();
        var fault = Assert.Throws<ApiRecordException>(() => Read<AdvReadResponseDto>(hex));
        Assert.Equal((record, member), (fault.Record.Name, fault.Member));
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1_000_000);
    }

    [Fact]
    public void SurplusAndDeeplyNestedDataFail()
    {
        Assert.Throws<ApiRecordException>(() => Read<AdvReadResponseDto>("93C0C3C0C0"));
        byte[] deep = [0x94, 0xC0, 0xC3, 0xC0, .. Enumerable.Repeat((byte)0x91, 1_000_000), 0xC0];
        Assert.Throws<ApiRecordException>(() => Serializer.Get<AdvReadResponseDto>().Unpack(deep));
    }

    [Fact]
    public void IntegersOutOfRangeFail() =>
        Assert.Equal("size", Assert.Throws<ApiRecordException>(() => Read<BattleGetSnapshotResponseDto>("92C0CF0000000100000000")).Member);

    [Fact]
    public void EveryRecordSurvivesTheJourney()
    {
        Assert.Equal(804, AllRecords.Count());
        Assert.All(
            AllRecords,
            type =>
            {
                var serializer = Serializer.Get(type);
                var bytes = serializer.Pack(RecordFiller.Make(type, new Random(3), depth: 9)!);
                Assert.Equal(bytes, serializer.Pack(serializer.Unpack(bytes)));
                Assert.Equal(bytes, serializer.Pack(serializer.Unpack(AsMap(serializer.Unpack(bytes)))));
            }
        );
    }

    /// <summary>The same record under its members' names.</summary>
    static byte[] AsMap(object record) =>
        new ApiSerializer(typeof(Dictionary<string, object>)).Pack(
            record.GetType().GetFields().Reverse().ToDictionary(field => field.Name, field => field.GetValue(record))
        );

    [Fact]
    public void RandomBytesNeverBreakAReader()
    {
        var random = new Random(11);
        Assert.All(
            AllRecords,
            type =>
            {
                var serializer = Serializer.Get(type);
                var good = serializer.Pack(RecordFiller.Make(type, random, depth: 9)!);
                for (var i = 0; i < 30; i++)
                {
                    var bytes = good[..random.Next(good.Length + 1)];
                    for (var flips = random.Next(4); flips >= 0 && bytes.Length > 0; flips--)
                        bytes[random.Next(bytes.Length)] = (byte)random.Next(256);
                    if (Record.Exception(() => serializer.Unpack(bytes)) is { } fault)
                        Assert.IsType<ApiRecordException>(fault);
                }
            }
        );
    }
}
