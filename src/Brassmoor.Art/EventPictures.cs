using System.Runtime.CompilerServices;
using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Art;

/// <summary>The pictures that a live event sends along.</summary>
public static class EventPictures
{
    static readonly ConditionalWeakTable<byte[], Picture> read = [];

    extension(FeatureWindow window)
    {
        /// <summary>Stands for the event wherever there is little space.</summary>
        public Picture IconPicture => window.Read(window.Icon);

        /// <summary>Shows what the event is about.</summary>
        public Picture MarketingPicture => window.Read(window.MarketingJpg);

        /// <summary>A file that is no picture is fetched anew.</summary>
        Picture Read(byte[]? file)
        {
            if (file == null)
                return SpriteManager.questionMark;
            if (read.TryGetValue(file, out var picture))
                return picture;
            try
            {
                read.Add(file, picture = Picture.FromFile($"events/{window.Id}/{RuntimeHelpers.GetHashCode(file)}", file, comesLater: true));
            }
            catch (InvalidDataException)
            {
                window.DiscardPicture(file);
                return SpriteManager.questionMark;
            }
            return picture;
        }
    }
}
