/*
 * Declares the factory that joins the object settings to a list of constructors, which it asks in
 * order.
 */
#pragma once

#include <vector>

#include "core/settings/IObjectsSettingBase.h"
#include "game/building/IConstructor.h"
#include "game/building/IFurnitureFactory.h"

namespace game::building {

class FurnitureFactory : public IFurnitureFactory {
 public:
  // The first constructor that can build the type is used.
  FurnitureFactory(const core::settings::IObjectsSettingBase& objectsSettingBase,
                   std::vector<IConstructor*> constructors)
      : _objectsSettingBase(objectsSettingBase), _constructors(std::move(constructors)) {}

  ecs::GameEntity& Create(ecs::ObjectType objectType, ecs::ConstructionPlace place,
                          engine::Quaternion rotation) override;

 private:
  const core::settings::IObjectsSettingBase& _objectsSettingBase;
  // The factory does not delete these, so they must outlive it. Their order matters where two of
  // them accept the same type.
  const std::vector<IConstructor*> _constructors;
};

}  // namespace game::building
