namespace Brassmoor.Model;

/// <summary>The records of the loaded game; the owners write into them at each save.</summary>
public sealed class SaveData
{
    public readonly PlayerFullDataContainer fullContainer = new();

    public PlayerContainer player => fullContainer.p ??= new();
    public TutorialContainer tutorial => fullContainer.t ??= new();
    public World1Container world1 => fullContainer.w1 ??= new();
    public World2Container world2 => fullContainer.w2 ??= new();
}
