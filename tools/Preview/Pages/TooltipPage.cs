namespace Brassmoor.Preview;

/// <summary>What the map says of its dots, also of those at its edge.</summary>
sealed class TooltipPage() : MapPage(Players.At(16))
{
    protected override void Opened()
    {
        base.Opened();
        var map = this.Town.Map;
        foreach (var id in (int[])[12, 15, 18, 20])
            map.WorldScript!.BlobOf(map.WorldScript.World.Stage(id)!).OnClick!();
    }
}
