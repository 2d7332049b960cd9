/*
 * One processor for each type of interaction decides what the button shows. The button asks
 * CanProcess with the type, then calls the success or the fail method. Simple deeds differ just in
 * the data they pass to a common base, while resources and weapons read icons and gauges from
 * their parameters. All of them keep references, so the icon bases and the game context must
 * outlive them.
 */
#pragma once

#include "core/settings/IIconsDatabase.h"
#include "core/settings/IInteractingIconBase.h"
#include "ecs/model/GameContext.h"
#include "ui/hud/interact/InteractLinkableButton.h"

// What the interact button says of each kind of thing.
namespace ui::hud {

// The base of those with a sign and a word.
class DeedProcessor : public IInteractButtonProcessor {
 public:
  // The types named in these classes do not overlap, so one thing is not drawn by two of them.
  bool CanProcess(const ecs::InteractInfo& info) const override { return info.Type == _type; }
  void ProcessInteractSuccess(InteractLinkableButton& button,
                              const ecs::InteractParameters& parameters) override;

 protected:
  // Takes the type to accept and the type whose icon is drawn separately, for things that borrow
  // the icon of another type.
  DeedProcessor(const core::settings::IInteractingIconBase& icons, ecs::InteractType type, std::string word,
                ecs::InteractType iconOf)
      : _icons(icons), _type(type), _word(std::move(word)), _iconOf(iconOf) {}
  // The common case: the icon is that of the accepted type. Loot, for example, is passed on as
  // both type and iconOf.
  DeedProcessor(const core::settings::IInteractingIconBase& icons, ecs::InteractType type, std::string word)
      : DeedProcessor(icons, type, std::move(word), type) {}

  // ProcessInteractSuccess asks this for each thing it shows. The base ignores the parameters and
  // gives its fixed word.
  virtual std::string Word(const ecs::InteractParameters&) const { return _word; }

 private:
  const core::settings::IInteractingIconBase& _icons;
  const ecs::InteractType _type;
  const std::string _word;
  const ecs::InteractType _iconOf;
};

// The base constructor is protected, so each kind has a small class that fixes its type and word.
struct LootProcessor : DeedProcessor {
  explicit LootProcessor(const core::settings::IInteractingIconBase& icons)
      : DeedProcessor(icons, ecs::InteractType::Loot, "Collect") {}
};
struct PlacementProcessor : DeedProcessor {
  explicit PlacementProcessor(const core::settings::IInteractingIconBase& icons)
      : DeedProcessor(icons, ecs::InteractType::Placement, "Build") {}
};
struct StationProcessor : DeedProcessor {
  explicit StationProcessor(const core::settings::IInteractingIconBase& icons)
      : DeedProcessor(icons, ecs::InteractType::Station, "Open") {}
};
struct PlacedObjectProcessor : DeedProcessor {
  explicit PlacedObjectProcessor(const core::settings::IInteractingIconBase& icons)
      : DeedProcessor(icons, ecs::InteractType::PlacedObject, "Edit place") {}
};
// Accepts notes but draws the icon of Usable, by the longer base constructor.
struct NoteProcessor : DeedProcessor {
  explicit NoteProcessor(const core::settings::IInteractingIconBase& icons)
      : DeedProcessor(icons, ecs::InteractType::Note, "Take", ecs::InteractType::Usable) {}
};

// Crates are opened, all else is used.
class UsableProcessor : public DeedProcessor {
 public:
  UsableProcessor(const core::settings::IInteractingIconBase& icons, ecs::GameContext& game)
      : DeedProcessor(icons, ecs::InteractType::Usable, "Use"), _game(game) {}

 private:
  // Private, yet reached through the virtual call in DeedProcessor::ProcessInteractSuccess.
  std::string Word(const ecs::InteractParameters& parameters) const override;

  // Needed to find the entity by its uid, because the parameters do not tell whether it is a drop
  // container.
  ecs::GameContext& _game;
};

// Shows the tool that is needed, and its durability.
class ResourceProcessor : public IInteractButtonProcessor {
 public:
  explicit ResourceProcessor(const core::settings::IIconsDatabase& icons) : _icons(icons) {}
  bool CanProcess(const ecs::InteractInfo& info) const override {
    return info.Type == ecs::InteractType::Resource;
  }
  void ProcessInteractSuccess(InteractLinkableButton& button, const ecs::InteractParameters& of) override;
  // The inherited version does nothing, and the button would stay idle without a hint at the tool
  // that is needed.
  void ProcessInteractFail(InteractLinkableButton& button, const ecs::InteractParameters& of) override;

 private:
  // Gives icons by item type, whereas the icon base of DeedProcessor is asked by interact type.
  const core::settings::IIconsDatabase& _icons;
};

// The same for the weapon in the player's hands, with the time until it is ready.
class WeaponProcessor : public IInteractButtonProcessor {
 public:
  explicit WeaponProcessor(const core::settings::IIconsDatabase& icons) : _icons(icons) {}
  bool CanProcess(const ecs::InteractInfo& info) const override {
    return info.Type == ecs::InteractType::Weapon;
  }
  // There is no fail method here, so a weapon that can't be used leaves the button with its idle
  // sign.
  void ProcessInteractSuccess(InteractLinkableButton& button, const ecs::InteractParameters& of) override;

 private:
  const core::settings::IIconsDatabase& _icons;
};

}  // namespace ui::hud
