#pragma once

#include <memory>

#include "core/storage/IDao.h"
#include "engine/describe/Json.h"
#include "persistence/state/SaveFiles.h"
#include "persistence/state/SavedVersion.h"

namespace persistence {

// Keeps a large record, which is saved while the game is played: the frame only hands it over. A file that
// cannot be read is set aside, and the one before it counts.
template <class T>
class ThreadedLocalStorageDao final : public core::IDao<T> {
 public:
  ThreadedLocalStorageDao(engine::files::DataFolder& folder, engine::files::FileName name)
      : _files(folder, name) {}

  // Takes the content of the record.
  void Save(T& record) override {
    _files.Write([taken = std::make_shared<T>(std::move(record))] {
      return engine::describe::ToJson(*taken, engine::describe::SavedGame);
    });
  }

  std::unique_ptr<T> Load() override {
    while (const auto content = _files.Read()) {
      try {
        const auto json = engine::describe::ParseJson(*content);
        DemandLists(json);
        return std::make_unique<T>(engine::describe::FromValue<T>(json, engine::describe::SavedGame));
      } catch (const engine::describe::JsonError& error) {
        SetAside(error.what());
      }
    }
    return nullptr;
  }

  void Remove() override { _files.Remove(); }
  void SetAside(std::string_view why) override { _files.SetAside(why); }
  void Approve(std::string_view leftOut) override { _files.Approve(leftOut); }

 private:
  SaveFiles _files;
};

}  // namespace persistence
