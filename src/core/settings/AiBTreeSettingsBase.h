#pragma once

#include "core/settings/IAiBTreeSettingsBase.h"
#include "engine/describe/Content.h"

namespace core::settings {

struct AiBTreeVo {
  ecs::EEnemyType EnemyType{};
  BTreeTaskVo Task;
};

// In the file, a task is its name, or {"its name": [tasks below it]}. Parts that are used more than once have
// a name of their own, which the trees below them may use.
class AiBTreeSettingsBase : public IAiBTreeSettingsBase {
 public:
  std::vector<AiBTreeVo> Data;

  void Read(engine::describe::ContentFile& file);
  const BTreeTaskVo& Get(ecs::EEnemyType enemyType) const override;
};

}  // namespace core::settings
