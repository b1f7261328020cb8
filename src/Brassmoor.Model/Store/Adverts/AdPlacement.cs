namespace Brassmoor.Model;

/// <summary>Where an advert pays: the television, the welcome after a longer absence, the golden rims.</summary>
public enum AdPlacement
{
    ZovivIR,
    WelcomeBack,
    World1Coins,
}
