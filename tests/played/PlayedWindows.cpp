/*
 * Works the game's windows with the mouse and reads item slots back as text. A click goes from an
 * element to its pixel on the screen and then through the pointer queue of PlayedGame, so it takes
 * the same way as a real one. Items are given through the game's own actions.
 */
#include "played/PlayedWindows.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/common/Uid.h"
#include "engine/canvas/Canvas.h"
#include "game/items/ActionExtensions.h"
#include "ui/containers/InventoryView.h"

namespace app {

engine::Vector2 PlayedWindows::PixelOf(const engine::scene::Object& element) {
  const engine::Vector2 middle = element.Get<engine::canvas::Rectangle>()->Area().Center();
  // The middle is in the element's own coordinates, so it goes to the world first and from there
  // through the canvas to pixels.
  const engine::Vector3 at = element.ToWorld({middle.X, middle.Y, 0});
  return Game->World().FindFirst<engine::canvas::Canvas>()->ToScreen({at.X, at.Y});
}

void PlayedWindows::Tap(Key key) {
  Press(key);
  Wait(0.1f);
}

void PlayedWindows::Click(const engine::scene::Object& element) {
  Mouse(PointerStep::Down, PixelOf(element));
  // Worked out again, since frames have run since the press and the element may have moved.
  Mouse(PointerStep::Up, PixelOf(element));
}

void PlayedWindows::Click(std::string_view name) {
  // Find gives null for an unknown name. Throwing ends the test with that name instead of going on
  // with a null object.
  if (!IsSeen(name)) throw engine::Error(std::string(name) + " is not on the screen");
  Click(*Game->World().Find(name));
}

// The view must have at least this many slots, as the index is not checked here.
std::string PlayedWindows::Shown(const ui::containers::ILinkableContainerView& view, int slots) {
  std::string text;
  for (int i = 0; i < slots; ++i) {
    const ui::containers::LinkableItemSlot& slot = *view.GetItems()[i];
    text += i ? " " : "";
    text += slot.IsBound()
                ? std::string(engine::NameOf(slot.ObjectType())) + ":" + std::to_string(slot.Count())
                : "-";
  }
  return text;
}

std::string PlayedWindows::Bag(int slots) {
  return Shown(Get<ui::containers::InventoryView>(), slots);
}

void PlayedWindows::Give(ObjectType type, int count) {
  Add(type, count, *Get<ecs::GameContext>().inventoryEntity());
}

void PlayedWindows::Add(ObjectType type, int count, const ecs::GameEntity& container) {
  game::items::CreateAddItemInContainer(
      Get<ecs::ActionContext>(), {.ObjectType = type, .Count = count, .ContainerUid = container.uid().Value});
  // The line above only creates the action. These frames let the game carry it out, so the caller
  // can look at the container at once.
  Wait(0.1f);
}

ecs::GameEntity& PlayedWindows::Player() {
  return *Get<ecs::GameContext>().playerEntity();
}

}  // namespace app
