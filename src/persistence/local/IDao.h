#pragma once

#include <memory>

namespace persistence {

// Keeps one record.
template <class T>
class IDao {
 public:
  virtual ~IDao() = default;
  // In place of the one that is kept. A store may go on reading a pooled record after the call; it says so.
  virtual void Save(T& record) = 0;
  virtual std::unique_ptr<T> Load() = 0;  // null when there is none
  virtual void Remove() = 0;
};

}  // namespace persistence
