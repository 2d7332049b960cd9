/*
 * Fetches a table as rows by posting a form to a web service. GetTable names the action and the
 * table, Create adds the spreadsheet and the password and sends the encoded form, and GetTable
 * parses the body that comes back as JSON. The connection refers to the web object and Spreadsheet
 * to the connection, so each must outlive its user.
 */
#include "Spreadsheet.h"

#include <chrono>

#include "engine/base/NumberText.h"
#include "engine/describe/Json.h"

namespace table {
namespace {

// Joins the pairs in their order: {a, 1} and {b, 2} become a=1&b=2. Names and values are escaped
// one by one, before the separators are put between them.
std::string Encode(const SpreadsheetConnection::Form& form) {
  std::string body;
  for (const auto& [name, value] : form)
    body += (body.empty() ? "" : "&") + engine::web::EscapeSegment(name) + '=' +
            engine::web::EscapeSegment(value);
  return body;
}

}  // namespace

SpreadsheetSettings ReadSettings(std::string_view json) {
  try {
    return engine::describe::FromJson<SpreadsheetSettings>(json);
  } catch (const engine::describe::JsonError&) {  // quotes what stands at the mistake
    // The caught message is dropped, as the text beside the mistake could be the password.
    throw engine::Error("There is a mistake in the settings of the service");
  }
}

SpreadsheetConnection::SpreadsheetConnection(engine::web::IWeb& web, SpreadsheetSettings settings)
    : _web(web), _settings(std::move(settings)) {
  if (!_settings.Url.starts_with("https://")) throw engine::ArgumentError("Url must begin with https://");
}

std::string SpreadsheetConnection::Create(Form form) const {
  // The form is a copy, so the password doesn't get into the caller's own.
  form.emplace_back("ssid", _settings.Spreadsheet);
  form.emplace_back("pass", _settings.Password);
  const auto start = std::chrono::steady_clock::now();
  const engine::web::Answer answer = _web.Ask({.Address = _settings.Url,
                                               .Method = engine::web::Method::POST,
                                               .Body = Encode(form),
                                               .ContentType = "application/x-www-form-urlencoded",
                                               .TimeLimit = _settings.Timeout,
                                               .PostsAgain = false});  // the password is for Url alone
  if (answer.IsSuccess()) return answer.Body;

  const float elapsed = std::chrono::duration<float>(std::chrono::steady_clock::now() - start).count();
  const std::string seconds = engine::ToText(elapsed, "0.0");
  // Only the clock tells a time out from other failures: with a limit of 20, failing after 20.3
  // seconds is a time out, after 3 seconds a connection error.
  if (elapsed >= _settings.Timeout) throw engine::Error("Time out: " + seconds);
  // What the network says of its errors may name the address.
  const std::string error = answer.IsNetworkError() ? "no connection" : answer.Error;
  throw engine::Error("Connection error after " + seconds + " seconds: " + error);
}

JsonItems Spreadsheet::GetTable(const std::string& name) const {
  const std::string answer = _connection.Create({{"action", "GetTableMapped"}, {"type", name}});
  auto items = engine::describe::FromJson<JsonItems>(answer);
  // Only a missing list is refused; a table with no rows passes as an empty list.
  if (!items.List) throw engine::Error("The service answered without a list of rows");
  return items;
}

}  // namespace table
