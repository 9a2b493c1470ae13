using Platform.Realtime;
using Platform.Sound;
using Platform.Store;
using Platform.Threads;

namespace Casino;

/// <summary>
/// One run of the program, from start to end: all that lives longer than a scene hangs here. A test makes a
/// fresh one in milliseconds.
/// </summary>
public sealed class Run : IDisposable
{
    static Run? _current;

    readonly Dictionary<Type, object> _objects = [];
    readonly Lazy<SoundDevice> _sound;
    readonly Lazy<RealtimeTree> _tree;
    bool _isDisposed;

    /// <exception cref="StoreInUseException">This edition is already running.</exception>
    public Run(RunSettings settings)
    {
        Settings = settings;
        Preferences = new PreferenceStore(settings.StorePath);
        LogFile = new LogFile(settings.PathOf("casino.log"));
        Chance = new GameRandom(settings.Seed);
        Decoration = new RandomSource(settings.Seed);
        _sound = new(() => new SoundDevice(SoundFile.Open, isSilent: !settings.HasSound));
        _tree = new(() => RealtimeDataConnector.OpenTree(settings, Answers));
        _current = this;
        if (Preferences.DamagedFile is { } damaged) Log.Write($"The player's data were damaged; they are put aside as {damaged}.");
    }

    /// <summary>The run whose turn it is: there is only one, but where a test plays two copies of the program.</summary>
    public static Run Current
    {
        get => _current ?? throw new InvalidOperationException("No run has been started.");
        internal set => _current = value;
    }

    public RunSettings Settings { get; }

    /// <summary>What the player keeps between runs; mostly reached through <see cref="MyPlayerDataSaver"/>.</summary>
    public PreferenceStore Preferences { get; }

    public LogFile LogFile { get; }

    /// <summary>Hears what is logged, on the thread that logs it.</summary>
    public Action<LogMessage>? LogListener { get; set; }

    public Clock Clock { get; } = new();

    public SoundDevice Sound => _sound.Value;

    /// <summary>What all running copies share: remote configuration and jackpots.</summary>
    public RealtimeTree Tree => _tree.Value;

    /// <summary>What other threads have found out; the driver of the clock drains it.</summary>
    public AnswerQueue Answers { get; } = new();

    public SceneHost Scenes { get; } = new();

    /// <summary>Decides games: cards, dice, reels, computer players.</summary>
    public GameRandom Chance { get; }

    /// <summary>Decides what changes no game: music, sounds, sparks.</summary>
    public RandomSource Decoration { get; }

    public TimeProvider Time => Settings.Time;

    /// <summary>The one object of its kind in this run, made on first use; <paramref name="init"/> runs once it can be found here.</summary>
    public T Get<T>(Action<T>? init = null) where T : class, new()
    {
        if (_objects.TryGetValue(typeof(T), out object? known)) return (T)known;
        var made = new T();
        _objects[typeof(T)] = made;
        init?.Invoke(made);
        return made;
    }

    /// <summary>Opens the first scene; the all-games edition can begin at any table.</summary>
    public void Open(string? table = null)
    {
        ServerDataManager.Init(Settings.Tools is { IsTest: true });
        AdsManager.GetInstancce();
        NetworkChecker.Start(UrlDefine.PING_ADDRESS);
        if (Settings.Tools is not null) Tools.TestScene.Open();
        else if (table is not null) MySceneManager.Load(table, false);
        else if (EntrySceneIsolate.IsIsolate) Scenes.Load("EntryIsolate", () => new EntrySceneIsolate());
        else Scenes.Load("Entry", () => new EntryScene());
    }

    /// <summary>Leaves the table and saves all that is to be kept.</summary>
    public void Dispose()
    {
        if (_isDisposed) return;
        _isDisposed = true;
        try { Scenes.Leave(); }
        finally { UserController.GetInstance().Save(); }
        foreach (var disposable in _objects.Values.OfType<IDisposable>()) disposable.Dispose();
        _objects.Clear();
        if (_sound.IsValueCreated) Sound.Dispose();
        if (_tree.IsValueCreated) Tree.Dispose();
        Preferences.Dispose();
    }
}
