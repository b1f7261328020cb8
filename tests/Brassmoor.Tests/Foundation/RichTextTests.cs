using Brassmoor.Model;

namespace Brassmoor.Tests;

public class RichTextTests
{
    [Fact]
    public void Tags_are_not_counted() => Assert.Equal(5, RichText.CharacterCountMinusTags(RichText.Coins("hello")));
}
