using Brassmoor.Model;

namespace Brassmoor.Game;

// The story begins elsewhere.
public sealed partial class WorldMapScript
{
    /// <summary>Nothing of the village is to be seen yet.</summary>
    public bool IsInLaboratory => laboratory.IsActive;

    /// <summary>Hides the village behind the boss's laboratory, on both sides of a wide window too.</summary>
    public void GoToLaboratory()
    {
        if (IsInLaboratory)
            return;
        laboratory.Open();
        sides.Show(this.Town.Game.WorldManager.TutorialWorld.FirstArea.FirstZone, animate: false);
    }

    /// <summary>The village appears.</summary>
    public void GoHome()
    {
        if (!IsInLaboratory)
            return;
        this.Town.Audio.PlaySoundEffect(SoundEffect.GoalsWhoosh);
        PlayAlone(laboratory.Leave());
        sides.Show(this.Town.Game.WorldManager.World1.FirstArea.FirstZone, animate: true);
    }
}
