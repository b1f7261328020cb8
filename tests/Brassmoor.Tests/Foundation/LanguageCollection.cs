namespace Brassmoor.Tests.Foundation;

/// <summary>Tests that change the language, or the letters of large numbers: they are the same for the whole program, so these tests run alone.</summary>
[CollectionDefinition("Language", DisableParallelization = true)]
public class LanguageCollection;
