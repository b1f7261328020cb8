namespace Brassmoor.Preview;

sealed class LanguagesPage : Page;
