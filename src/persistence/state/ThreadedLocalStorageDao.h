#pragma once

#include "core/storage/AppVersionService.h"
#include "core/storage/IDao.h"
#include "core/storage/SeparateThreadExecutor.h"
#include "engine/describe/Json.h"
#include "persistence/state/SaveFiles.h"
#include "persistence/state/SavedVersion.h"

namespace persistence {

// Keeps a large record, which is saved while the game is played: the frame only hands it over. A file that
// cannot be read is set aside, and the one before it counts.
template <class T>
class ThreadedLocalStorageDao final : public core::IDao<T> {
 public:
  ThreadedLocalStorageDao(core::ISeparateThreadExecutor<>& executor, const core::IAppVersionService& program,
                          engine::files::DataFolder& folder, engine::files::FileName name)
      : _executor(executor), _program(program), _files(std::make_shared<SaveFiles>(folder, name)) {}

  // Takes the content of the record.
  void Save(T& record) override {
    const auto taken = std::make_shared<T>(std::move(record));
    const int number = _files->NextNumber();
    _executor.Execute(
        [files = _files, taken, number] {
          files->Write(number, engine::describe::ToJson(*taken, engine::describe::SavedGame));
        },
        [] {}, {});
  }

  // Throws when a newer program wrote the record. The files then stay as they are.
  std::unique_ptr<T> Load() override {
    while (const auto content = _files->Read()) {
      try {
        const auto json = engine::describe::ParseJson(*content);
        RefuseNewer(json, _program.GetVersion());
        DemandLists(json);
        return std::make_unique<T>(engine::describe::FromValue<T>(json, engine::describe::SavedGame));
      } catch (const engine::describe::JsonError& error) {
        SetAside(error.what());
      }
    }
    return nullptr;
  }

  void Remove() override { _files->Remove(); }
  void SetAside(std::string_view why) override { _files->SetAside(why); }
  void Approve(std::string_view leftOut) override { _files->Approve(leftOut); }

 private:
  core::ISeparateThreadExecutor<>& _executor;
  const core::IAppVersionService& _program;
  const std::shared_ptr<SaveFiles> _files;  // a save that is under way outlives the scene
};

}  // namespace persistence
