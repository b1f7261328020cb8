namespace Brassmoor.Preview;

/// <summary>
/// Something to look at: it builds itself like any widget and fills the screen. The tool shows it, and the same class is its
/// automated test. A new one gets a line in Pages.
/// </summary>
public abstract class Page : Node;
