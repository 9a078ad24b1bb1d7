using System.Collections;

namespace Velto;

/// <summary>The limits, costs, intervals and addresses that the server gives the game. All are 0, false or null until the first update.</summary>
public static class VeltoCommonSetting
{
    public static readonly CommonSettingBattle battle = new();
    public static readonly CommonSettingCharacter character = new();
    public static readonly CommonSettingChat chat = new();
    public static readonly CommonSettingCommon common = new();
    public static readonly CommonSettingDate date = new();
    public static readonly CommonSettingDeck deck = new();
    public static readonly CommonSettingPallo pallo = new();
    public static readonly CommonSettingWhisko whisko = new();
    public static readonly CommonSettingGuild guild = new();
    public static readonly CommonSettingVessa vessa = new();
    public static readonly CommonSettingParameter parameter = new();
    public static readonly CommonSettingPhrase phrase = new();
    public static readonly CommonSettingQuest quest = new();
    public static readonly CommonSettingSkill skill = new();
    public static readonly CommonSettingTutorialTweet tutorial_tweet = new();
    public static readonly CommonSettingUser user = new();
    public static readonly CommonSettingWeapon weapon = new();
    public static readonly CommonSettingHappyBox happy_box = new();
    public static readonly CommonSettingMigrationCode migration_code = new();
    public static readonly CommonSettingWarehouse warehouse = new();
    public static readonly CommonSettingLabyrinth labyrinth = new();

    /// <summary>Takes the whole table over, or nothing of it when anything is missing.</summary>
    public static void UpdateData(CommonSettingMasterResponseDto table)
    {
        var row = table?.data ?? throw new InvalidDataException("The common settings have no row.");
        foreach (var group in row.GetType().GetFields())
        {
            var record = group.GetValue(row) ?? throw new InvalidDataException($"The common settings lack the group '{group.Name}'.");
            foreach (var member in record.GetType().GetFields())
                if (typeof(IList).IsAssignableFrom(member.FieldType) && member.GetValue(record) is null)
                    throw new InvalidDataException($"The common settings lack the list '{group.Name}.{member.Name}'.");
        }
        battle.UpdateData(row.battle);
        character.UpdateData(row.character);
        chat.UpdateData(row.chat);
        common.UpdateData(row.common);
        date.UpdateData(row.date);
        deck.UpdateData(row.deck);
        pallo.UpdateData(row.pallo);
        whisko.UpdateData(row.whisko);
        guild.UpdateData(row.guild);
        vessa.UpdateData(row.vessa);
        parameter.UpdateData(row.parameter);
        phrase.UpdateData(row.phrase);
        quest.UpdateData(row.quest);
        skill.UpdateData(row.skill);
        tutorial_tweet.UpdateData(row.tutorial_tweet);
        user.UpdateData(row.user);
        weapon.UpdateData(row.weapon);
        happy_box.UpdateData(row.happy_box);
        migration_code.UpdateData(row.migration_code);
        warehouse.UpdateData(row.warehouse);
        labyrinth.UpdateData(row.labyrinth);
    }
}
