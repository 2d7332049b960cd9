#pragma once

#include <memory>

namespace core::profile {

// Takes a new record in place of the present one, and stores it.
template <class Vo>
class IVoSave {
 public:
  virtual ~IVoSave() = default;
  virtual void Save(std::shared_ptr<Vo> vo) = 0;
};

}  // namespace core::profile
