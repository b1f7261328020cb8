namespace Brassmoor.Model;

/// <summary>What a bundle is about.</summary>
public enum PromoPrimaryType { None, Gems, Science, Boosts, TimeWarps, Gadgets, Cosmetics, Combo }

/// <summary>The same more exactly, where all of it is of one kind.</summary>
public enum PromoSecondaryType
{
    None, SagaScience, EventScience, CoinBoosts, SpeedBoosts, EnergyBoosts, TimeWarps, GoldenRims, MotivationalSpeaker,
    ZudozShades, ZudozChain, ZudozJacket, ZudozRing,
}

/// <summary>What an offer may be asked to hold, or not to hold.</summary>
public enum PromoRequestType
{
    CoinBoosts, SpeedBoosts, EnergyBoosts, CoinWarps, LabStarter, SagaScience, EventScience, Cosmetics,
    GadgetUpgrades, RimsUpgrades, SpeakerUpgrades, World2EnergyAdapters,
}
