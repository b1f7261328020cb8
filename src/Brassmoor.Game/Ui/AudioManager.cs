using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>What is heard: the song of the place, and one effect at a time or many.</summary>
public sealed class AudioManager : Node;
