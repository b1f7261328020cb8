using Brassmoor.Model;

namespace Brassmoor.Tests;

public class DbTableTests
{
    sealed record Model(string Text) : IModel
    {
        public bool IsValid => Text.Length > 0;
    }

    [Fact]
    public void Records_keep_their_order_and_are_never_overwritten()
    {
        var table = new DbTable<Model>();
        Assert.True(table.Create(2, new("b")));
        Assert.True(table.Create(1, new("a")));
        Assert.False(table.Create(2, new("other")));
        Assert.False(table.Create(3, new("")));
        Assert.Equal(["b", "a"], table.All.Select(model => model.Text));
    }
}
