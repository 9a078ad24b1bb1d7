namespace Vessa.Caching;

enum CacheState { None, Old, Latest }
