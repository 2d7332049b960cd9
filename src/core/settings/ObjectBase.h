#pragma once

#include "core/settings/IObjectBase.h"
#include "engine/base/Random.h"

namespace core::settings {

class ObjectBase : public virtual IObjectBase {
 public:
  std::vector<ObjectData> Data;

  const std::vector<ObjectData>& Objects() const override { return Data; }
  bool Contains(ecs::ObjectType type) const override;
  const std::string& Get(ecs::ObjectType type) const override;

 private:
  mutable engine::Random _random;  // looks only: what is drawn here changes nothing else
};

}  // namespace core::settings
