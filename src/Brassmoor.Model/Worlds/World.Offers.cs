namespace Brassmoor.Model;

/// <summary>The offer for the stage that the story waits for. Each stage has at most one.</summary>
public abstract partial class World
{
    const int FirstStageWithOffer = 6;

    /// <summary>Its number is saved; after a start it is made anew.</summary>
    public StoreItemConfigOffer? CurrentStageBasedOffer { get; private set; }

    /// <summary>The stage is over, or a new run begins: the next stage has an offer of its own.</summary>
    public void ResetCurrentStageOfferData()
    {
        CurrentStageBasedOffer = null;
        (offersData.pid, offersData.lpms) = (0, 0);
        Game.StoreConfig.RefreshActiveOffers();
    }

    internal void RefreshStageBasedOfferIfNecessary()
    {
        if (CurrentStageBasedOffer != null || IsTutorialWorld || IsComplete || (IsEvent && !IsJoinedToEvent) || CurrentSagaLevel is not { } stage)
            return;
        var promo = offersData.pid > 0 ? Game.Database.iapPromos.FindById(offersData.pid)
            : IsOfferDue(stage) ? Game.OffersEngine.ChooseStagePromo(stage)
            : null;
        if (promo == null)
            return;
        CurrentStageBasedOffer = new(promo, OfferType.IapStageBased, Id) { StageId = stage.id, LastPopupTimeMs = offersData.lpms };
        (offersData.pid, offersData.hspu) = (promo.Id, Math.Max(offersData.hspu, stage.id));
        IsDirty = true;
    }

    /// <summary>It was bought, or has lost its point. This stage gets no other.</summary>
    internal void RemoveStageBasedOffer()
    {
        CurrentStageBasedOffer = null;
        offersData.pid = 0;
        if (CurrentSagaLevel is { } stage)
            offersData.hspu = Math.Max(offersData.hspu, stage.id);
    }

    bool IsOfferDue(LevelState stage) => stage.IsUnlocked && offersData.hspu < stage.id
        && (Id > 1 || stage.id >= FirstStageWithOffer || Game.WorldManager.World1.UsesPrologue);
}
