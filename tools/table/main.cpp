// Fetches a table of the game's content from a spreadsheet's web service.
#include <cstdio>
#include <filesystem>
#include <fstream>
#include <iostream>
#include <iterator>

#include "Spreadsheet.h"
#include "engine/describe/Json.h"
#include "engine/web/CurlWeb.h"

namespace {

constexpr char Usage[] = R"(
table NAME FILE    writes the table NAME into FILE, such as assets/Settings/Game/Prices.json

The service stands in spreadsheet.json, which git ignores:
  {"Url": "https://...", "Spreadsheet": "its identifier", "Password": "...", "Timeout": 20}
)";

table::SpreadsheetSettings ReadSettings() {
  // The path is relative, so the settings come from the folder in which the tool is started.
  std::ifstream file("spreadsheet.json");
  if (!file) throw engine::Error("There is no spreadsheet.json in this folder");
  return table::ReadSettings(std::string(std::istreambuf_iterator(file), {}));
}

// The old file stays until the new one is whole.
void Write(const std::filesystem::path& path, const std::string& content) {
  // The part file lies beside its target, so the rename needn't cross file systems.
  const std::filesystem::path part = path.string() + ".part";
  std::ofstream file(part, std::ios::binary);
  file << content << '\n';
  // Closing flushes what is still buffered, so a full disk may show only now. Checking sooner
  // could let a cut-off file replace the old one.
  file.close();
  if (!file) throw engine::Error("Can't write " + part.string());
  std::filesystem::rename(part, path);
}

}  // namespace

int main(int count, char** words) try {
  if (count != 3) return std::fputs(Usage, stderr), 1;
  // The order matters: web is built on main and connection refers to web, and they are destroyed
  // in reverse.
  engine::threads::MainThread main;
  engine::web::CurlWeb web(main);
  const table::SpreadsheetConnection connection(web, ReadSettings());
  // The table is fetched and turned into text before Write starts, so a failed request leaves the
  // old file untouched.
  Write(words[2],
        engine::describe::ToJson(table::Spreadsheet(connection).GetTable(words[1]), {.Indented = true}));
  return 0;
} catch (const std::exception& error) {
  std::cerr << error.what() << "\n";
  return 1;
}
