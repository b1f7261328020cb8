namespace Brassmoor.Model;

/// <summary>Something that ends at a known instant while its world lives on, and changes what the shops earn from then on.</summary>
public interface IExpirationEvent
{
    /// <summary>When it ends, in Unix milliseconds.</summary>
    long ExpirationMs { get; }

    /// <summary>Ends it. Afterwards it no longer stands on the world's time line at this instant.</summary>
    void ExpireNow();
}
