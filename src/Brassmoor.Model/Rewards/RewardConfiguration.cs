namespace Brassmoor.Model;

/// <summary>A reward as the server tells it: its tag, and how much.</summary>
public sealed class RewardConfiguration
{
    public string key = "";
    public int amount;
}
