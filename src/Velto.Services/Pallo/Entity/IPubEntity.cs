namespace Pallo.Entity;

/// <summary>Something that happened in a room or to a session.</summary>
public interface IPubEntity : IEntity;
