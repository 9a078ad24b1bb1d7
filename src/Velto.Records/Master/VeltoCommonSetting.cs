using System.Collections;

namespace Velto;

/// <summary>The limits, costs, intervals and addresses that the server gives the game. All are 0, false or null until the first update.</summary>
public static class VeltoCommonSetting
{
    // A game lives on one thread, so that several can follow different servers.
    [ThreadStatic]
    static Groups _mine;
    static Groups Mine => _mine ??= new();

    public static CommonSettingBattle battle => Mine.battle;
    public static CommonSettingCharacter character => Mine.character;
    public static CommonSettingChat chat => Mine.chat;
    public static CommonSettingCommon common => Mine.common;
    public static CommonSettingDate date => Mine.date;
    public static CommonSettingDeck deck => Mine.deck;
    public static CommonSettingPallo pallo => Mine.pallo;
    public static CommonSettingWhisko whisko => Mine.whisko;
    public static CommonSettingGuild guild => Mine.guild;
    public static CommonSettingVessa vessa => Mine.vessa;
    public static CommonSettingParameter parameter => Mine.parameter;
    public static CommonSettingPhrase phrase => Mine.phrase;
    public static CommonSettingQuest quest => Mine.quest;
    public static CommonSettingSkill skill => Mine.skill;
    public static CommonSettingTutorialTweet tutorial_tweet => Mine.tutorial_tweet;
    public static CommonSettingUser user => Mine.user;
    public static CommonSettingWeapon weapon => Mine.weapon;
    public static CommonSettingHappyBox happy_box => Mine.happy_box;
    public static CommonSettingMigrationCode migration_code => Mine.migration_code;
    public static CommonSettingWarehouse warehouse => Mine.warehouse;
    public static CommonSettingLabyrinth labyrinth => Mine.labyrinth;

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

    sealed class Groups
    {
        public readonly CommonSettingBattle battle = new();
        public readonly CommonSettingCharacter character = new();
        public readonly CommonSettingChat chat = new();
        public readonly CommonSettingCommon common = new();
        public readonly CommonSettingDate date = new();
        public readonly CommonSettingDeck deck = new();
        public readonly CommonSettingPallo pallo = new();
        public readonly CommonSettingWhisko whisko = new();
        public readonly CommonSettingGuild guild = new();
        public readonly CommonSettingVessa vessa = new();
        public readonly CommonSettingParameter parameter = new();
        public readonly CommonSettingPhrase phrase = new();
        public readonly CommonSettingQuest quest = new();
        public readonly CommonSettingSkill skill = new();
        public readonly CommonSettingTutorialTweet tutorial_tweet = new();
        public readonly CommonSettingUser user = new();
        public readonly CommonSettingWeapon weapon = new();
        public readonly CommonSettingHappyBox happy_box = new();
        public readonly CommonSettingMigrationCode migration_code = new();
        public readonly CommonSettingWarehouse warehouse = new();
        public readonly CommonSettingLabyrinth labyrinth = new();
    }
}
