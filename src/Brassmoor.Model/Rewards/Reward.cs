using System.Text.Json.Nodes;

namespace Brassmoor.Model;

/// <summary>
/// Something that the player can be given. It comes from a text such as "g:25", is kept in saves as a few named values,
/// and is claimed once; whoever holds it sees to that.
/// </summary>
public abstract partial class Reward(GameState game)
{
    public readonly GameState Game = game;

    /// <summary>The tag that names this kind in texts and saves.</summary>
    public abstract string SerializationString { get; }

    /// <summary>Another tag that texts may use.</summary>
    public virtual string? AlternateImportString => null;

    /// <summary>Gives it to the player. A kind does its own part first.</summary>
    public virtual void Claim()
    {
        Game.Player.IsDirty = true;
        if (IsPurchased)
            Game.StoreConfig.RefreshActiveOffers(); // nobody wants to buy it a second time
        Game.Audience.RewardClaimed(this);
    }

    /// <summary>The player has it already, and it is of no use twice.</summary>
    public virtual bool IsPurchased => false;

    /// <summary>Still worth giving.</summary>
    public bool IsStillRelevant => !IsPurchased;

    /// <summary>The world that it is for is loaded. Until then it can neither be given nor named.</summary>
    public virtual bool IsWorldThere => true;

    /// <summary>Lets some rewards come before others that wait as well.</summary>
    public virtual float UnlockPriorityOffset => 0;

    /// <summary>What a delivery of this reward looks like.</summary>
    public virtual RewardPackage CreateRewardPackage() => new(Game, this);

    /// <summary>Takes the values from a text's parts, of which the first is the tag. False when they do not fit.</summary>
    public virtual bool SetUpFromStrings(string[] parts, int defaultWorldId)
    {
        var text = new RewardText(parts, defaultWorldId);
        Exchange(text);
        return text.IsSound;
    }

    public void SaveIntoDictionary(JsonObject dictionary)
    {
        dictionary["t"] = SerializationString;
        Exchange(new RewardWriter(dictionary));
    }

    public void LoadFromDictionary(JsonObject dictionary) => Exchange(new RewardReader(dictionary));

    /// <summary>Passes every value of this kind through <paramref name="values"/> and keeps what comes back.</summary>
    protected virtual void Exchange(RewardValues values)
    {
    }
}
