/*
 * Collects changes to the user's properties by key and sends them together as one PUT to
 * "userprops" when SaveAsync is called.
 */
#include "analytics/client/services/UserDetailsZxService.h"

#include <algorithm>

#include "engine/describe/Json.h"

namespace analytics::client {

using engine::describe::Value;

void UserDetailsZxService::Add(std::string_view key, Operator change, Value value) {
  const Update update{std::string(key), change, std::move(value)};
  // A later change takes the place of the earlier one for that key, operator included: Set after
  // Max leaves only the Set.
  const auto known = std::ranges::find(_pending, key, &Update::Key);
  known == _pending.end() ? _pending.push_back(update) : void(*known = update);
}

void UserDetailsZxService::SaveAsync() {
  if (_pending.empty()) return;
  Value::List updates;
  for (const auto& [key, change, value] : _pending)
    updates.push_back(
        Value::Map{{"key", key}, {"upd", Value::Map{{"op", static_cast<int>(change)}, {"v", value}}}});
  _requests.Send(engine::web::Method::PUT, "userprops", ToJson(updates, engine::describe::Wire));
  // An Inc of 5 sent by two saves would add 10, while a repeated Set gives the same result.
  std::erase_if(_pending, [](const Update& update) {
    return update.Change == Operator::Inc || update.Change == Operator::Mul;
  });
}

}  // namespace analytics::client
