using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The map of the world in focus: a long road up through its areas, with a dot for each stage.</summary>
public sealed partial class WorldMapScript : Node
{
    /// <summary>Holds the view of the loaded world, as high as its map. Its lower edge keeps to that of the screen.</summary>
    readonly Node mapContent = new() { Box = new() { AnchorMin = new(0.5f, 0), AnchorMax = new(0.5f, 0), Pivot = new(0.5f, 0) } };

    readonly ScrollView scrollRect;
    readonly WorldScript tutorialWorld, world1, world2;

    public WorldMapScript()
    {
        IsActive = false;
        mapContent.Add(tutorialWorld = new TutorialWorldScript());
        mapContent.Add(world1 = new World1Script());
        mapContent.Add(world2 = new World2Script());
        Children = [scrollRect = new(mapContent) { Box = Box.Wide }];
        scrollRect.Scrolled += OnMapScrollValueChange;
    }

    /// <summary>The view of the loaded world.</summary>
    public WorldScript? WorldScript { get; private set; }

    /// <summary>The view that shows a world; null when none can.</summary>
    public WorldScript? WorldScriptForWorld(World world) => world switch
    {
        TutorialWorld => tutorialWorld,
        World1 => world1,
        World2 => world2,
        _ => null,
    };

    /// <summary>A world takes the focus: the map shows it from now on.</summary>
    public void LoadWorld(World world)
    {
        WorldScript?.IsActive = false;
        WorldScript = WorldScriptForWorld(world);
        scrollRect.Stop();
        if (WorldScript == null) return;
        mapContent.Box.SizeDelta = new(Screen.CanvasWidth, WorldScript.Places.Height);
        WorldScript.LoadWorld(world);
        WorldScript.IsActive = true;
    }

    /// <summary>Takes over all that has changed while the map was away.</summary>
    public void RefreshUI() => WorldScript?.UpdateAllMapBlobs();

    /// <summary>The map is put away.</summary>
    public void Cleanup() => sequenceMapAnimations.KillIfNecessary(autoComplete: false);
}
