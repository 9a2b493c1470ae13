/*
 * Tells whether a request to the realtime tree succeeded.
 */
namespace Casino.Wallet.Services;

public enum DataTransactionResult
{
    /// <summary>
    /// Being the default value, it makes HasFailed return false for an unfinished request.
    /// </summary>
    SUCCESS = 0,
    FAILED = 1,
}
