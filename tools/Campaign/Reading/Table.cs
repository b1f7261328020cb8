using System.Globalization;

namespace Brassmoor.Campaign;

/// <summary>A Markdown table: the first line names the columns, the second only draws a rule.</summary>
public sealed class Table
{
    public readonly List<Row> Rows = [];
    public string[] Columns = [];
    int lines;

    public void Add(string line, string place)
    {
        var cells = line.Trim().Trim('|').Split('|').Select(c => c.Trim()).ToArray();
        if (lines++ == 0)
            Columns = cells;
        else if (lines > 2)
            Rows.Add(new Row(Columns, cells, place));
    }
}

/// <summary>One row, read by the names of its columns. An empty cell means "as usual".</summary>
public sealed class Row(string[] columns, string[] cells, string place)
{
    public readonly string Place = place;

    public IEnumerable<string> Columns => columns;

    public string Text(string column)
    {
        var i = Array.IndexOf(columns, column);
        if (i < 0)
            throw new Fault(Place, $"the table has no column '{column}'.", "Add it.");
        return i < cells.Length ? cells[i] : "";
    }

    /// <summary>The text; null where there is none, or no such column.</summary>
    public string? Optional(string column) => Has(column) ? Text(column) : null;

    public bool Has(string column) => columns.Contains(column) && Text(column) != "";

    /// <summary>A whole number from 0; 0 when the cell is empty.</summary>
    public int Whole(string column) => !Has(column) ? 0 : int.TryParse(Text(column), NumberStyles.None, CultureInfo.InvariantCulture, out var number)
        ? number
        : throw new Fault(Place, $"'{Text(column)}' under '{column}' is no whole number.", "Write it like 25.");

    /// <summary>Several numbers, with spaces between them.</summary>
    public IReadOnlyList<decimal> Numbers(string column) =>
    [
        .. Text(column).Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(text =>
            decimal.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number)
                ? number
                : throw new Fault(Place, $"'{text}' under '{column}' is no number.", "Write them like 2 4 6.5.")),
    ];

    public double Number(string column) =>
        double.TryParse(Text(column), NumberStyles.Float, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw new Fault(Place, $"'{Text(column)}' under '{column}' is no number.", "Write it like 25 or 1.5e6.");

    /// <summary>A time such as "1.5 s", "20 min", "5 h" or "2 d", in seconds; 0 when the cell is empty.</summary>
    public double Seconds(string column) => Has(column) ? Span.Seconds(Text(column), Place) : 0;
}

public static class Rows
{
    /// <summary>The rows, of which no two have the same in this column.</summary>
    public static IReadOnlyList<Row> NoTwoWithSame(this IEnumerable<Row> rows, string column)
    {
        List<Row> all = [.. rows];
        return all.GroupBy(row => row.Text(column)).FirstOrDefault(same => same.Count() > 1) is { } twice
            ? throw new Fault(twice.Last().Place, $"the {column} '{twice.Key}' stands there twice.", "Take one of them out.")
            : all;
    }
}
