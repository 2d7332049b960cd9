#pragma once

#include "core/storage/IDao.h"
#include "engine/base/Text.h"
#include "engine/describe/Json.h"
#include "engine/files/DataFolder.h"

namespace core {

// Keeps the record in a small file of its own: its JSON, in Base64. The file is written in the background, so
// that no frame waits for the disk, and while a game is played together with its next save. A file that
// cannot be read is set aside, and Load gives null.
template <class T>
class LocalStorageDao final : public IDao<T> {
 public:
  LocalStorageDao(engine::files::DataFolder& folder, engine::files::FileName filename)
      : _folder(folder), _filename(filename) {}

  void Save(T& record) override {
    _folder.WriteSoon(_filename, engine::Base64Encode(engine::describe::ToJson(record)));
  }

  std::unique_ptr<T> Load() override {
    const auto content = _folder.Read(_filename);
    if (!content) return nullptr;
    try {
      const auto json = engine::Base64Decode(*content);
      if (!json) throw engine::describe::JsonError("it is no Base64");
      return std::make_unique<T>(engine::describe::FromJson<T>(*json));
    } catch (const engine::describe::JsonError& error) {
      SetAside(error.what());
      return nullptr;
    }
  }

  void Remove() override {
    if (_folder.Exists(_filename)) _folder.Delete(_filename);
  }

  void SetAside(std::string_view why) override { _folder.SetAside(_filename, why); }

 private:
  engine::files::DataFolder& _folder;
  const engine::files::FileName _filename;
};

}  // namespace core
