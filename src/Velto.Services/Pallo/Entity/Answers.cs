namespace Pallo.Entity;

// What the service says: answers, and what happens in the rooms.

public sealed partial class HandshakeAck : IAckEntity;

public sealed partial class BasicAck : IAckEntity;

public sealed partial class CreateRoomAck : IAckEntity;

public sealed partial class JoinRoomAck : IAckEntity;

public sealed partial class JoinOrCreateRoomAck : IAckEntity;

public sealed partial class EditRoomAck : IAckEntity;

public sealed partial class EditSessionAck : IAckEntity;

public sealed partial class PubCreateRoom : IPubEntity;

public sealed partial class PubJoinRoom : IPubEntity;

public sealed partial class PubLeaveRoom : IPubEntity;

public sealed partial class PubEditRoom : IPubEntity;

public sealed partial class PubMsgRoom : IPubEntity;

public sealed partial class PubBinMsgRoom : IPubEntity;

public sealed partial class PubMsgUser : IPubEntity;

public sealed partial class PubBinMsgUser : IPubEntity;
