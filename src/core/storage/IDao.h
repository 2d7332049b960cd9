#pragma once

#include <memory>
#include <string_view>

namespace core {

// Keeps one record.
template <class T>
class IDao {
 public:
  virtual ~IDao() = default;
  // In place of the one that is kept. A store may take the record's content, and says so.
  virtual void Save(T& record) = 0;
  virtual std::unique_ptr<T> Load() = 0;  // null when there is none
  virtual void Remove() = 0;
  // For whoever finds no use for what was loaded: the next Load gives something older, or nothing.
  virtual void SetAside(std::string_view /*why*/) { Remove(); }
};

}  // namespace core
