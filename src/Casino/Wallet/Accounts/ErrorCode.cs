/*
 * Outcomes of account requests: zero is success, and every failure is negative.
 */
namespace Casino.Wallet.Accounts;

public enum ErrorCode
{
    Success = 0,
    NotConnected = -1,
    NotFound = -2,
    TimeOut = -3,
    DuplicateUserName = -104,
    DuplicateEmail = -105,
    DuplicateNickName = -106,
    UserNotExist = -107,
    WrongPassword = -108,
}
