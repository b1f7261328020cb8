namespace Brassmoor.Backend;

/// <summary>
/// What a player can spend at the practice till: $6.00 on his first day, and $0.50 more every 24 hours. It follows from when he came and
/// what he has paid, so nothing else is kept; and it never falls below nothing, so what he bought before there was any leaves no debt.
/// </summary>
sealed class PocketMoney(User user, long nowMs)
{
    const int FirstCents = 600, CentsPerDay = 50;
    const long DayMs = 24 * 3_600_000;

    /// <summary>A first day that lies ahead, because a clock was turned back, counts as today.</summary>
    readonly long firstMs = Math.Clamp(user.CreatedAtMs ?? nowMs, 0, nowMs);

    /// <summary>What he has now.</summary>
    public long Cents
    {
        get
        {
            var (cents, today) = ((long)FirstCents, 0L);
            foreach (var (day, price) in user.Payments.Select(payment => (DayOf(payment.Ms), payment.Cents)).Order().Append((DayOf(nowMs), 0)))
                (cents, today) = (Math.Max(0, cents + ((day - today) * CentsPerDay) - price), day);
            return cents;
        }
    }

    /// <summary>When he will have so much, if he buys nothing else until then; null when he has it.</summary>
    public long? EnoughAtMs(long price) =>
        price - Cents is > 0 and var missing ? firstMs + ((DayOf(nowMs) + ((missing + CentsPerDay - 1) / CentsPerDay)) * DayMs) : null;

    long DayOf(long ms) => (Math.Clamp(ms, firstMs, nowMs) - firstMs) / DayMs;
}
