#pragma once

#include <memory>
#include <vector>

#include "engine/scene/Link.h"
#include "game/interaction/views/InteractableFurnitureView.h"
#include "game/world/IFxHelper.h"

namespace game::interaction {

// A place to make things. It smokes and clatters while something is being made.
class StationView : public InteractableFurnitureView {
 public:
  std::vector<engine::scene::Link<engine::scene::Object>> WorkingObjects;  // seen only then, such as a fire

  StationView(const core::settings::IConstructionsBase& constructionsBase, engine::render::Looks& looks,
              IBacklightService& backlightService, std::unique_ptr<world::IFxHelper> fxHelper)
      : InteractableFurnitureView(constructionsBase, looks, backlightService),
        _fxHelper(std::move(fxHelper)) {}

  void OnCreated() override;
  void SetInProcess(bool value) { _fxHelper->SetInProcess(value); }

 private:
  const std::unique_ptr<world::IFxHelper> _fxHelper;
};
MARKS(StationView, {.Of = "WorkingObjects", .MayMiss = true})
DESCRIBE_FIELDS(StationView, WorkingObjects)

}  // namespace game::interaction
