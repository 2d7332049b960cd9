#pragma once

#include <memory>
#include <string_view>

namespace core {

// Keeps one record.
template <class T>
class IDao {
 public:
  virtual ~IDao() = default;
  // Replaces the stored record. A store that moves the content out of `record` says so.
  virtual void Save(T& record) = 0;
  virtual std::unique_ptr<T> Load() = 0;  // null when there is none
  virtual void Remove() = 0;
  // Call it when the loaded record cannot be used: the next Load gives an older one, or null.
  virtual void SetAside(std::string_view /*why*/) { Remove(); }
  // Call it when the loaded record was of use. `leftOut` tells which part of it was not, and is empty when
  // all was.
  virtual void Approve(std::string_view /*leftOut*/) {}
};

}  // namespace core
