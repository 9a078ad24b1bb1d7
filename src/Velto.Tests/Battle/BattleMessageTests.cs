/*
 * Holds the wire format of battle commands and snapshots in place. BattlePalloMsgSerializer turns
 * a command into a word and a body, and the tests send records there and back or compare exact
 * bytes. Long bodies are compressed, with their unpacked length written into the word. Unknown
 * words, broken bodies and absurd lengths each have their own expected answer.
 */
using Velto.Workshop;

namespace Velto.Tests;

/// <summary>How battles look on the wire: older versions of the game read it too.</summary>
public class BattleMessageTests : EngineTest
{
    readonly BattlePalloMsgSerializer _serializer = new();

    /// <summary>
    /// Found by reflection, so a new command class joins the test by itself. Abstract classes are
    /// left out because no record can be made of them.
    /// </summary>
    public static TheoryData<Type> Records =>
        new(
            typeof(ICommandData)
                .Assembly.GetTypes()
                .Where(type => type is { IsClass: true, IsAbstract: false } && type.IsAssignableTo(typeof(ICommandData)))
        );

    [Theory]
    [MemberData(nameof(Records))]
    public void EveryCommandComesBackAsItWas(Type type)
    {
        var record = (ICommandData)RecordFiller.Make(type, new Random(7))!;
        var packed = _serializer.Get(type).Pack(record);
        // Compares bytes instead of objects, so the records need no equality of their own, and a
        // field lost on the way shows as a difference.
        Assert.Equal(packed, _serializer.Get(type).Pack(_serializer.Get(type).Unpack(packed)));
        var word = record.GetCommandType().ToString().ToLowerInvariant();
        var (name, body) = _serializer.Serialize(record);
        // These kinds have no form on the wire: the body is null and an error ending in the word
        // is logged. TakeError fetches that error.
        if (
            record
            is EmptyCommandData
                or ChangeTargetCharaCommandData
                or EnemySkillReserveTargetCharaCommandData
                or ChargeConnectCommandData
        )
        {
            Assert.Null(body); // nobody else is in the labyrinth
            Assert.EndsWith(word, TakeError());
            return;
        }
        // From 128 bytes on the name carries the length, so a poison record of 200 bytes is called
        // poison_z200. The two words named here stay plain at any length.
        var isLong = packed.Length >= 128 && word is not ("migration_host" or "check_continue_token");
        Assert.Equal(isLong ? $"{word}_z{packed.Length}" : word, name);
        Assert.Equal(packed, _serializer.Get(type).Pack(_serializer.Deserialize(name, body)));
    }

    [Fact]
    public void ValuesTakeTheirShortestForm()
    {
        var skill = new BattleSnapshotChargeSkill
        {
            SkillId = "abc",
            CooldownEnd = 200,
            InitFlag = true,
            Index = 1,
        };
        Assert.Equal("97A361626300D100C800CA00000000C301", Convert.ToHexString(_serializer.Get<BattleSnapshotChargeSkill>().Pack(skill)));
        // Just the first ten bytes are compared, so the remaining fields are not fixed by this
        // test.
        Assert.Equal(
            "95A5454D505459A16103",
            Convert.ToHexString(_serializer.Get<ReadyWaveEventData>().Pack(new() { Id = "a", RandomSeed = 3 }))[..20]
        );
        // Whoever names the members may leave some out.
        Assert.Equal(
            3,
            _serializer.Get<BattleSnapshotDto>().Unpack(Convert.FromHexString("81B043757272656E7457617665496E64657803")).CurrentWaveIndex
        );
    }

    [Fact]
    public void NamesMayComeAsNumbers()
    {
        CommandType Read(string hex) => _serializer.Get<ReadyWaveEventData>().Unpack(Convert.FromHexString(hex)).CommandType;
        // A number goes straight into the enum, so 5000 comes through as it is. The larger one
        // below would become 2, a valid START_WAVE, if it were cut to 32 bits, and must be refused
        // instead.
        Assert.Equal(CommandType.START_WAVE, Read("9102"));
        Assert.Equal((CommandType)5000, Read("91CD1388"));
        Assert.Throws<ApiRecordException>(() => Read("91CF0000000100000002"));
        Assert.Throws<ApiRecordException>(() => Read("91AA73746172745F77617665")); // start_wave
    }

    /// <summary>
    /// A length counts only as digits after "_z". Anything else gives 0, which is also the answer
    /// for a word without a length.
    /// </summary>
    [Theory]
    [InlineData("snapshot_z128", 128)]
    [InlineData("chain_skill_z0", 0)]
    [InlineData("chain_skill_zx", 0)]
    [InlineData("chain_skill", 0)]
    [InlineData("z12", 0)]
    public void TheWordTellsTheLengthOfACompressedBody(string type, int size) =>
        Assert.Equal(size, BattlePalloMsgSerializer.GetDecompressBodySize(type));

    [Fact]
    public void WhatIsNoCommandIsLeftOut()
    {
        // An unknown word is logged and skipped, while a known word with a broken body throws. An
        // announced length of two billion is refused as invalid data.
        Assert.Null(_serializer.Deserialize("TIME_SYNC", [1]));
        Assert.Contains("TIME_SYNC", TakeError());
        Assert.Throws<ApiRecordException>(() => _serializer.Deserialize("poison", [0x93, 0xa1]));
        Assert.Throws<InvalidDataException>(() => _serializer.Deserialize("poison_z2000000000", [1]));
    }
}
