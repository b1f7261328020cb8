using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>A boost as a round sticker: its family gives the colour, its size the finery.</summary>
public class Boost : Image
{
    public Boost() => KeepsAspect = true;

    public BoostType? BoostType { get; private set; }

    public void SetTo(BoostType boostType) => (BoostType, Picture) = (boostType, RewardPictures.Of(boostType));
}
