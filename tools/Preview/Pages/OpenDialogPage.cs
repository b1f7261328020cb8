namespace Brassmoor.Preview;

/// <summary>A dialog over the map, opened as the game opens it.</summary>
/// <param name="open">Opens it; most dialogs need no more than GUI.Dialog&lt;TheDialog&gt;().ActivateDialog().</param>
sealed class OpenDialogPage(Action<GUIScript> open) : Page
{
    protected override void Opened() => open(this.Town.GUI);
}
