using Brassmoor.Model;

namespace Brassmoor.Tests.Foundation;

public class ContentFolderTests
{
    [Fact]
    public void The_worlds_lie_beside_the_program()
    {
        Assert.Contains("Penny Green", ContentFolder.Shipped.Text("world1", "/json/areas.json"));
        Assert.Null(ContentFolder.Shipped.Text("world1", "/json/zone0.json"));
        Assert.Null(ContentFolder.Shipped.Text("world0", "/json/areas.json"));
    }
}
