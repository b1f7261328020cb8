namespace Brassmoor.Model;

/// <summary>What a request is for: the start-up sequence counts each kind by itself.</summary>
public enum RequestType
{
    InitialConnection = 0,
    UserAuth = 1,
    Confirmation = 3,
    GetUserMessages = 6,
    GetLocStrings = 7,
    GetIapProducts = 9,
    GetUserPurchases = 10,
    ReportException = 11,
    GenericMessage = 12,
    GetLeaderboard = 17,
    GetCommands = 18,
    Irrelevant = 19,
}
