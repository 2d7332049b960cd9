#pragma once

#include "core/storage/ObjectDbDao.h"

namespace analytics::client {

struct EventNumberInSameSessionEntity {
  std::int64_t Id = 0;
  std::string EventKey;
  int Number = 0;
};
DESCRIBE(EventNumberInSameSessionEntity, Id, EventKey, Number)

// Counts the events of each key within a session. For any thread.
class EventNumberInSameSessionHelper {
 public:
  static constexpr std::string_view Table = "EventNumberInSameSessions";

  explicit EventNumberInSameSessionHelper(engine::files::Database& database)
      : _database(database), _numbers(database, Table) {}

  // 1 for the first event of this key.
  int Next(const std::string& eventKey) {
    int number = 1;
    _database.Together([&] {
      if (auto known = _numbers.LoadWhere("EventKey", eventKey); !known.empty()) {
        number = ++known.front().Number;
        _numbers.Update(known.front());
      } else {
        _numbers.Save({_numbers.GenerateNewId(), eventKey, number});
      }
    });
    return number;
  }
  void RemoveAllEvents() { _numbers.RemoveAll(); }

 private:
  engine::files::Database& _database;
  core::ObjectDbDao<EventNumberInSameSessionEntity> _numbers;
};

}  // namespace analytics::client
