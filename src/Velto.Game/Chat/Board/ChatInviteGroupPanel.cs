namespace Velto;

/// <summary>The group of an invitation, small enough for a balloon.</summary>
public class ChatInviteGroupPanel : ChatGroupInfoPanel;
