/*
 * Declares the steps that add to an older world what later versions expect. A common base keeps
 * the world and the version, and each patch holds references to the helpers that its ApplyPatch
 * uses. PersistencePatcher sorts them by version and keeps the given order among equal ones. The
 * patches own none of what they refer to, so the world, settings and helpers must outlive them.
 */
#pragma once

#include <string_view>

#include "core/settings/IEquipmentSlots.h"
#include "core/settings/IWeaponBase.h"
#include "persistence/state/patches/IPersistencePatch.h"

namespace ecs {
class GameContext;
class UidGenerator;
}  // namespace ecs
namespace game::building {
class BalloonConstructor;
}

// All patches so far, the oldest first. Each leaves alone what is up to date, since it may run again: when
// the settings of a device are lost, its save is taken for an old one.
namespace persistence {

// Leaves only ApplyPatch to the patches. The version is parsed once, in the constructor, so a text
// that is no version throws there and not while a world is being patched.
class APersistencePatch : public IPersistencePatch {
 public:
  engine::Version Version() const override { return _version; }

 protected:
  APersistencePatch(ecs::GameContext& game, std::string_view version)
      : _game(game), _version(engine::Version::FromString(version)) {}

  ecs::GameContext& _game;

 private:
  // Constant, because the patcher sorts by it once and then searches the sorted list.
  const engine::Version _version;
};

class MakeBalloonAsFuelBurner : public APersistencePatch {
 public:
  MakeBalloonAsFuelBurner(ecs::GameContext& game, game::building::BalloonConstructor& constructor,
                          std::string_view version)
      : APersistencePatch(game, version), _constructor(constructor) {}
  void ApplyPatch() override;

 private:
  game::building::BalloonConstructor& _constructor;
};

// Needs nothing but the world, since the new durability is taken from the old health.
class ReplaceHealthWithDurabilityForResources : public APersistencePatch {
 public:
  ReplaceHealthWithDurabilityForResources(ecs::GameContext& game, std::string_view version)
      : APersistencePatch(game, version) {}
  void ApplyPatch() override;
};

class CreateEquipment : public APersistencePatch {
 public:
  CreateEquipment(ecs::GameContext& game, ecs::UidGenerator& uids,
                  const core::settings::IEquipmentSlots& slots, std::string_view version)
      : APersistencePatch(game, version), _uids(uids), _slots(slots) {}
  void ApplyPatch() override;

 private:
  // Not const, unlike the slots, because creating equipment is given the generator to work with.
  ecs::UidGenerator& _uids;
  const core::settings::IEquipmentSlots& _slots;
};

class CreateWeapons : public APersistencePatch {
 public:
  CreateWeapons(ecs::GameContext& game, const core::settings::IWeaponBase& weapons, std::string_view version)
      : APersistencePatch(game, version), _weapons(weapons) {}
  void ApplyPatch() override;

 private:
  const core::settings::IWeaponBase& _weapons;
};

// Starts the player at 0 experience, and leaves existing experience as it is.
class AddPlayerExperience : public APersistencePatch {
 public:
  AddPlayerExperience(ecs::GameContext& game, std::string_view version) : APersistencePatch(game, version) {}
  void ApplyPatch() override;
};

}  // namespace persistence
