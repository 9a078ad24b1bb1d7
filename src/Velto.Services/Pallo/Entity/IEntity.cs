namespace Pallo.Entity;

/// <summary>A record of the talk between the room service and its clients.</summary>
public interface IEntity : Google.Protobuf.IMessage;
