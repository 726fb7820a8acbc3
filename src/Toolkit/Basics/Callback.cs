namespace WildFive;

/// <summary>The game's own callbacks. Combining and removing follow the rules of .NET's delegates: the last equal one goes.</summary>
public delegate void Callback();
public delegate void Callback<in T>(T value);
public delegate void Callback<in T1, in T2>(T1 first, T2 second);
public delegate void Callback<in T1, in T2, in T3>(T1 first, T2 second, T3 third);
