using Velto.Workshop;

namespace Velto.Tests;

[Collection(nameof(Alone))]
public class CommonSettingTests
{
    [Fact]
    public void SettingsAreTakenOverWholeOrNotAtAll()
    {
        var battle = VeltoCommonSetting.battle;
        VeltoCommonSetting.UpdateData(Table(cost: 10));
        Assert.Equal(10, battle.CONTINUE_CONSUMPTION_STONE);

        var withoutGroup = Table(cost: 20);
        withoutGroup.data.labyrinth = null;
        var withoutList = Table(cost: 30);
        withoutList.data.character.max_level_r = null;
        foreach (var faulty in new[] { null, new(), withoutGroup, withoutList })
            Assert.Throws<InvalidDataException>(() => VeltoCommonSetting.UpdateData(faulty));
        Assert.Equal(10, battle.CONTINUE_CONSUMPTION_STONE);

        var table = Table(cost: 40);
        VeltoCommonSetting.UpdateData(table);
        Assert.Equal((40, table.data.character.max_level_r), (battle.CONTINUE_CONSUMPTION_STONE, VeltoCommonSetting.character.MAX_LEVEL_R));
    }

    static CommonSettingMasterResponseDto Table(int cost)
    {
        var table = (CommonSettingMasterResponseDto)RecordFiller.Make(typeof(CommonSettingMasterResponseDto), new Random(1))!;
        table.data.battle.continue_consumption_stone = cost;
        return table;
    }
}
