#pragma once

#include "core/settings/ILootReplacementBase.h"
#include "core/settings/ObjectBase.h"

namespace core::settings {

// Only the types in its file look different when they lie about.
class LootReplacementBase : public ObjectBase, public ILootReplacementBase {
 public:
  void Read(engine::describe::ContentFile& content) { Data = content.Read<std::vector<ObjectData>>(); }
};

}  // namespace core::settings
