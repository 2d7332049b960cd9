#pragma once

#include <optional>

#include "core/storage/IDao.h"

namespace core {

// Keeps the record in memory only, for runs that must not write files.
template <class T>
class DaoEmpty final : public IDao<T> {
 public:
  void Save(T& record) override { _data = record; }
  std::unique_ptr<T> Load() override { return _data ? std::make_unique<T>(*_data) : nullptr; }
  void Remove() override { _data.reset(); }

 private:
  std::optional<T> _data;
};

}  // namespace core
