/*
 * Lets callers invoke delegates of up to four arguments without a null check of their own. A null
 * action does nothing, and a null function gives the default of its result type. Exceptions from
 * the callback reach the caller.
 */
namespace Emberway;

/// <summary>Calls a callback if there is one.</summary>
public static class OV_DelegateExtension
{
    /// <summary>
    /// Unlike a direct ?.Invoke, the caller works out the arguments of these methods even when the
    /// delegate is null.
    /// </summary>
    public static void SafeInvoke(this Action? action) => action?.Invoke();

    public static void SafeInvoke<T1>(this Action<T1>? action, T1 first) => action?.Invoke(first);

    public static void SafeInvoke<T1, T2>(this Action<T1, T2>? action, T1 first, T2 second) => action?.Invoke(first, second);

    public static void SafeInvoke<T1, T2, T3>(this Action<T1, T2, T3>? action, T1 first, T2 second, T3 third) => action?.Invoke(first, second, third);

    public static void SafeInvoke<T1, T2, T3, T4>(this Action<T1, T2, T3, T4>? action, T1 first, T2 second, T3 third, T4 fourth) =>
        action?.Invoke(first, second, third, fourth);

    /// <summary>
    /// The result doesn't show whether a function ran: for int, a null function and one that
    /// returns 0 both give 0.
    /// </summary>
    public static TResult? SafeInvoke<TResult>(this Func<TResult>? function) => function is null ? default : function();

    public static TResult? SafeInvoke<T1, TResult>(this Func<T1, TResult>? function, T1 first) => function is null ? default : function(first);

    public static TResult? SafeInvoke<T1, T2, TResult>(this Func<T1, T2, TResult>? function, T1 first, T2 second) =>
        function is null ? default : function(first, second);

    public static TResult? SafeInvoke<T1, T2, T3, TResult>(this Func<T1, T2, T3, TResult>? function, T1 first, T2 second, T3 third) =>
        function is null ? default : function(first, second, third);

    public static TResult? SafeInvoke<T1, T2, T3, T4, TResult>(this Func<T1, T2, T3, T4, TResult>? function, T1 first, T2 second, T3 third, T4 fourth) =>
        function is null ? default : function(first, second, third, fourth);
}
