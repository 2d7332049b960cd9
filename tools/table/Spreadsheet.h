#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "engine/describe/Describe.h"
#include "engine/describe/Value.h"
#include "engine/web/Web.h"

namespace table {

// Where the tables of the game's content are kept. Each developer has a file of this on the own machine.
struct SpreadsheetSettings {
  std::string Url;  // begins with https, since the password is sent there
  std::string Spreadsheet;
  std::string Password;
  float Timeout = 20;  // seconds
};
DESCRIBE(SpreadsheetSettings, Url, Spreadsheet, Password, Timeout)

// Throws an Error that tells nothing of what the text holds.
SpreadsheetSettings ReadSettings(std::string_view json);

class SpreadsheetConnection {
 public:
  // Names and values in the order in which they are sent.
  using Form = std::vector<std::pair<std::string, std::string>>;

  SpreadsheetConnection(engine::web::IWeb& web, SpreadsheetSettings settings);

  // The whole answer. Throws an Error when none came in time; its text tells nothing of the settings.
  std::string Create(Form form) const;

 private:
  engine::web::IWeb& _web;
  const SpreadsheetSettings _settings;
};

// The rows of a table.
struct JsonItems {
  std::optional<engine::describe::Value::List> List;
};
DESCRIBE(JsonItems, List)

class Spreadsheet {
 public:
  explicit Spreadsheet(const SpreadsheetConnection& connection) : _connection(connection) {}

  // Throws an Error when the service answers with anything else than rows.
  JsonItems GetTable(const std::string& name) const;

 private:
  const SpreadsheetConnection& _connection;
};

}  // namespace table
