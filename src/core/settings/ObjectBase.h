#pragma once

#include "core/settings/IObjectBase.h"
#include "engine/base/Random.h"
#include "engine/describe/Content.h"

namespace core::settings {

class ObjectBase : public virtual IObjectBase {
 public:
  std::vector<ObjectData> Data;

  // What the file leaves out has the template of its own name.
  void Read(engine::describe::ContentFile& content);

  const std::vector<ObjectData>& Objects() const override { return Data; }
  bool Contains(ecs::ObjectType type) const override;
  const std::string& Get(ecs::ObjectType type) const override;

  // Chooses among several templates of a type. Without it the first is always taken.
  void DrawFrom(engine::Random& random) { _random = &random; }

 private:
  engine::Random* _random = nullptr;
};

}  // namespace core::settings
