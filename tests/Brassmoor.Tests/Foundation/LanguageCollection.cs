namespace Brassmoor.Tests;

/// <summary>Tests that change the language: it is one for the whole program, so they run alone.</summary>
[CollectionDefinition("Language", DisableParallelization = true)]
public class LanguageCollection;
