using Brassmoor.Preview;

namespace Brassmoor.Tests.Art;

public class EventCountriesTests
{
    [Fact]
    public void Live_events_of_the_town_have_a_country_and_houses_for_their_shops() => Assert.Empty(EventContent.Undrawn);
}
