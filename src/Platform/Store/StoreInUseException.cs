namespace Platform.Store;

/// <summary>The file is held by another running copy of the program.</summary>
public sealed class StoreInUseException(string path, Exception inner) : IOException($"{path} is in use by another running copy of the program.", inner);
