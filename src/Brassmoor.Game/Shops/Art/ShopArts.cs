namespace Brassmoor.Game;

/// <summary>Which shop has an art of its own. All others show their building as it is.</summary>
static class ShopArts
{
    static readonly Dictionary<(string Bundle, int ShopId), Func<ShopArtBaseScript>> custom = new()
    {
        [("tutorialworld", 0)] = () => new DarkScience(),
        [("tutorialworld", 1)] = () => new RobotMachine(),
        [("world1", 0)] = () => new TacoTruck(),
        [("world1", 1)] = () => new DentDoctor(),
        [("world1", 2)] = () => new CuckooClocks(),
        [("world1", 3)] = () => new UmbrellaHospital(),
        [("world1", 4)] = () => new PancakeTower(),
        [("world1", 5)] = () => new CarWash(),
        [("world1", 6)] = () => new SockLaundry(),
        [("world1", 7)] = () => new DustPatrol(),
        [("world1", 8)] = () => new GasStation(),
        [("world1", 9)] = () => new ConcertVenue(),
        [("world1", 10)] = () => new BalloonTaxi(),
        [("world1", 11)] = () => new PoodleParlour(),
        [("world1", 12)] = () => new ParcelPost(),
        [("world1", 13)] = () => new MusicStudio(),
        [("world1", 14)] = () => new CheeseObservatory(),
        [("world2", 101)] = () => new BatteryRecharge(),
        [("world2", 102)] = () => new RecordStore(),
        [("world2", 103)] = () => new RecyclingCenter(),
        [("world2", 104)] = () => new FusionCores(),
        [("world2", 105)] = () => new RustSpa(),
        [("world2", 106)] = () => new TacoMuseum(),
        [("world2", 107)] = () => new SaucerShine(),
        [("world2", 108)] = () => new ToasterNursery(),
        [("world2", 109)] = () => new CloudStorage(),
        [("world2", 110)] = () => new JokeInstitute(),
        [("world2", 111)] = () => new HugStation(),
    };

    public static bool IsCustom((string Bundle, int ShopId) art) => custom.ContainsKey(art);

    public static ShopArtBaseScript Make((string Bundle, int ShopId) art) =>
        custom.TryGetValue(art, out var make) ? make() : new ShopArtScript();
}
