/*
 * Gives Messenger its handler shapes, from no argument up to three.
 */
namespace Casino.Shell.Events;

public delegate void Callback();

public delegate void Callback<in T>(T first);

public delegate void Callback<in T, in U>(T first, U second);

public delegate void Callback<in T, in U, in V>(T first, U second, V third);
