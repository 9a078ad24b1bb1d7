using System.Text;
using static Velto.GameState;

namespace Velto;

/// <summary>The sender writes every field of a message. What is left of them here can be shown, and names no file but the game's own.</summary>
static class ChatPayload
{
    public const int MAX_MESSAGE_LENGTH = 140,
        MAX_PHRASE_LENGTH = 20,
        MAX_GROUP_NAME_LENGTH = 20;
    const int MAX_NAME_LENGTH = 10,
        MAX_ID_LENGTH = 100;

    /// <summary>False when nothing is left to show.</summary>
    public static bool Bound(ChatBasicData data)
    {
        data.name = Cut(data.name, MAX_NAME_LENGTH);
        if (!IsLeader(data.leaderAssetId))
            data.leaderAssetId = "";
        data.limitBreakCount = Math.Clamp(data.limitBreakCount, 0, VeltoCommonSetting.character.MAX_LIMIT_BREAK);
        if (!Enum.IsDefined((Rarity)data.leaderRarity))
            data.leaderRarity = default;
        switch (data)
        {
            case ChatStampData stamp:
                return stamp.stampId is not null && Rows.ChatStampMasterMap.ContainsKey(stamp.stampId);
            case ChatInviteData invite:
                invite.inviteGroupId = Cut(invite.inviteGroupId, MAX_ID_LENGTH);
                invite.groupName = Cut(invite.groupName, MAX_GROUP_NAME_LENGTH);
                invite.userCount = Math.Clamp(invite.userCount, 0, VeltoCommonSetting.chat.MAX_GROUP_MEMBER);
                break;
            case ChatHelpData help:
                help.battleId = Cut(help.battleId, MAX_ID_LENGTH);
                help.questId = Cut(help.questId, MAX_ID_LENGTH);
                break;
        }
        return true;
    }

    /// <summary>One line of so many letters at most.</summary>
    public static string Cut(string? text, int letters) =>
        Letters.Cut(string.Concat((text ?? "").EnumerateRunes().Where(static letter => !BreaksLine(letter))), letters);

    static bool BreaksLine(Rune letter) => Rune.IsControl(letter) || letter.Value is '\u2028' or '\u2029';

    static bool IsLeader(string? assetId) => Rows.CharacterMasterMap.Values.Any(character => character.asset_id == assetId);
}
