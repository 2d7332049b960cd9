#pragma once

#include <algorithm>
#include <string>
#include <utility>
#include <vector>

#include "core/storage/IDao.h"
#include "engine/base/Log.h"

namespace quests {

// Records with ids, all in one file. It is read at the first use and written after every change.
template <class File, auto List>
class RecordList {
 public:
  using Record = typename std::remove_reference_t<decltype(std::declval<File&>().*List)>::value_type;

  explicit RecordList(core::IDao<File>& dao) : _dao(dao) {}

  const std::vector<Record>& All() { return Records(); }
  Record* Find(std::int64_t id) {
    const auto found = std::ranges::find(Records(), id, &Record::Id);
    return found == Records().end() ? nullptr : &*found;
  }

  // The new order is stored with the next change.
  void MoveToTheEnd(std::int64_t id) {
    const auto found = std::ranges::find(Records(), id, &Record::Id);
    if (found != Records().end()) std::rotate(found, found + 1, Records().end());
  }

  // Both begin their lines in the log with the given words.
  void Add(Record record, std::string_view fault) {
    if (Find(record.Id))
      Tell(fault, record.Id, " has already been saved.");
    else
      Records().push_back(std::move(record));
    _dao.Save(*_file);
  }
  template <class Change>
  void Set(std::int64_t id, std::string_view fault, Change change) {
    if (Record* const record = Find(id))
      change(*record);
    else
      Tell(fault, id, "");
    _dao.Save(*_file);
  }

 private:
  std::vector<Record>& Records() {
    if (!_file) _file = _dao.Load();
    if (!_file) _file = std::make_unique<File>();
    return (*_file).*List;
  }
  static void Tell(std::string_view fault, std::int64_t id, std::string_view end) {
    engine::LogError(std::string(fault) + " with id " + std::to_string(id) + std::string(end));
  }

  core::IDao<File>& _dao;
  std::unique_ptr<File> _file;
};

}  // namespace quests
