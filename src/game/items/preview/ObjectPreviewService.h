/*
 * Shows a short-lived copy of an object at a given position and rotation. The service keeps only
 * references to what it is built with, so these must outlive it. It does not keep track of the
 * copies: each one gets a script that removes it, and one call does not affect the next.
 */
#pragma once

#include "core/services/ITimeProvider.h"
#include "core/settings/IEnvironmentSettings.h"
#include "core/settings/ILootReplacementBase.h"
#include "engine/render/Looks.h"
#include "engine/scene/Templates.h"
#include "game/items/preview/IObjectPreviewService.h"

namespace game::items {

class ObjectPreviewService : public IObjectPreviewService {
 public:
  ObjectPreviewService(engine::scene::Templates& templates, engine::render::Looks& looks,
                       const core::settings::IObjectBase& objectBase,
                       const core::settings::ILootReplacementBase& lyingAbout,
                       const core::settings::IEnvironmentSettings& environmentSettings,
                       core::ITimeProvider& timeProvider)
      : _templates(templates),
        _looks(looks),
        _objectBase(objectBase),
        _lyingAbout(lyingAbout),
        _environmentSettings(environmentSettings),
        _timeProvider(timeProvider) {}

  void Show(ecs::ObjectType type, engine::Vector3 viewPosition, engine::Quaternion viewRotation) override;

 private:
  engine::scene::Templates& _templates;
  engine::render::Looks& _looks;
  const core::settings::IObjectBase& _objectBase;
  // Has another look for some types, and a type that is not in it gets its look from _objectBase.
  const core::settings::ILootReplacementBase& _lyingAbout;
  const core::settings::IEnvironmentSettings& _environmentSettings;
  // Read once for each copy, so a later change of frame rate makes that copy last longer or
  // shorter than the setting says.
  core::ITimeProvider& _timeProvider;
};

}  // namespace game::items
