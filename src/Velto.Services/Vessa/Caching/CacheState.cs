namespace Vessa;

enum CacheState { None, Old, Latest }
