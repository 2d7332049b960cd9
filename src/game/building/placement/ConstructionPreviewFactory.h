/*
 * Declares the factory that holds the previews, keyed by object type. It owns the PreviewObject
 * wrappers, while the copies that they refer to come from the templates.
 */
#pragma once

#include <map>

#include "core/settings/IObjectBase.h"
#include "engine/scene/Templates.h"
#include "game/building/placement/IConstructionPreviewFactory.h"
#include "game/building/placement/PreviewObject.h"

namespace game::building {

// Makes previews of the templates that the objects themselves are made of.
class ConstructionPreviewFactory : public IConstructionPreviewFactory {
 public:
  ConstructionPreviewFactory(engine::scene::Templates& templates,
                             const core::settings::IObjectBase& objectBase)
      : _templates(templates), _objectBase(objectBase) {}

  PreviewObject& Create(ecs::ObjectType type) override;

 private:
  engine::scene::Templates& _templates;
  const core::settings::IObjectBase& _objectBase;
  // A map keeps its elements where they are when others are added, so the references that Create
  // gave out, and the pointer in ConstructionPreviewService, stay good.
  std::map<ecs::ObjectType, PreviewObject> _previews;
};

}  // namespace game::building
