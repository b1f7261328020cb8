using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>
/// From here the player travels between the chapters of the story. A row of postcards shows them; the sheet above tells of the
/// chosen one and leads there, or opens its door, and a second sheet tells what he owns there.
/// </summary>
public sealed class TravelDialogScript : SheetDialogScript
{
    readonly WorldButtons buttons = new();
    readonly UISheet_Didedas sheetDidedas = new();

    public TravelDialogScript() : base("", showsGems: true)
    {
        (Foot, Drawer) = (buttons, sheetDidedas);
        SheetTravel = new(ClickButton, ClickButtonHelp) { Box = ScrollRect.Box };
        Insert(ScrollRect.Index + 1, SheetTravel);
    }

    internal UISheet_Travel SheetTravel { get; }

    /// <summary>One for each chapter, and one for the next.</summary>
    public IReadOnlyList<WorldButton> BottomButtons => buttons.All;

    /// <summary>The chosen chapter.</summary>
    public Chapter? Selected { get; private set; }

    /// <summary>Opens it with a world chosen, or with the one that has most to offer.</summary>
    public void ActivateDialogChapters(SagaWorld? targetWorld = null)
    {
        var worlds = this.Town.Game.WorldManager;
        Chapter[] chapters = [.. worlds.sagaWorlds.Select(world => new Chapter(worlds, world)), new(worlds, null)];
        buttons.Show(chapters, SelectWorld);
        Selected = null;
        SelectWorld(chapters.FirstOrDefault(chapter => targetWorld != null && chapter.World == targetWorld)
            ?? chapters.MaxBy(chapter => chapter.SelectionPriority)!);
        ActivateDialog();
    }

    /// <summary>Chooses a chapter. Chosen again, it brings the second sheet down.</summary>
    public void SelectWorld(Chapter chapter)
    {
        if (State == BaseDialogAnimationState.Up)
            sheetDidedas.Slide(isUp: false);
        if (chapter == Selected)
            return;
        Selected = chapter;
        buttons.Choose(chapter);
        Title = chapter.Name;
        SheetTravel.HandleNewWorld(chapter);
        sheetDidedas.HandleNewSagaWorld(chapter);
    }

    /// <summary>Brings up the second sheet.</summary>
    public void ShowDidedas() => sheetDidedas.Slide(isUp: true);

    /// <summary>Goes to a world, or stays there.</summary>
    public void GoToWorld(SagaWorld world)
    {
        if (world.IsInFocus)
        {
            CloseButtonClick();
            return;
        }
        var stage = world.Stage(world.HighestStageUnlockAnimated) ?? world.FirstStage;
        world.Game.Player.SetStageToLoadFocus(stage);
        this.Town.SwitchFocusToWorld(world, SheetTravel.View, stage);
    }

    void ClickButton()
    {
        if (Selected is not { World: { } world } chapter)
            return;
        if (!chapter.IsBehindDoor)
            GoToWorld(world);
        else if (chapter.CanBeOpened)
            SheetTravel.Door.AnimateUnlock(() => HandleDoorOpened(chapter));
    }

    /// <summary>It stays open.</summary>
    void HandleDoorOpened(Chapter chapter)
    {
        chapter.World!.OpenDoor();
        SheetTravel.UpdateUI(chapter);
        sheetDidedas.HandleNewSagaWorld(chapter);
    }

    void ClickButtonHelp() => this.Town.GUI.Dialog<DynamicDialogScript>().ActivateDialog_StoryModeHelp(SheetTravel.ButtonHelp);
}
