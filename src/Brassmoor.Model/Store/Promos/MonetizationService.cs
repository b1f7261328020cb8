namespace Brassmoor.Model;

/// <summary>Asks the server for what the store may offer: first for money, then for gems, each until it has come.</summary>
public sealed class MonetizationService(GameState game) : ServerConnection(game)
{
    bool areIapPromosHere;

    /// <summary>The pace of the offers, as it stands in the player's save.</summary>
    public MonetizationSubcontainer SaveData { get; private set; } = new();

    /// <summary>Both lists have come.</summary>
    public bool ArePromosHere { get; private set; }

    protected override int MaxActiveRequests => 1;

    internal MonetizationSubcontainer Save()
    {
        SaveData.ipo = Game.StoreConfig.InProgressOffersToSerialize();
        return SaveData;
    }

    internal void Load(MonetizationSubcontainer saved)
    {
        SaveData = saved;
        Game.StoreConfig.Load(saved.ipo);
    }

    internal override void Step()
    {
        if (IsIdle && !ArePromosHere && Game.Server.IsConnected)
            EnqueueRequest(areIapPromosHere ? new GetGemSinkPromosRequest(Game, ImportGemSinkPromos) : new GetIapPromosRequest(Game, ImportIapPromos));
        base.Step();
    }

    void ImportIapPromos(PromoDefinition[] promos)
    {
        Game.Database.ImportIapPromos(promos);
        areIapPromosHere = true;
    }

    void ImportGemSinkPromos(PromoDefinition[] promos)
    {
        Game.Database.ImportGemSinkPromos(promos);
        ArePromosHere = true;
        Game.StoreConfig.Init();
    }
}
