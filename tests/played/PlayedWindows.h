#pragma once

#include "engine/base/Log.h"
#include "played/PlayedGame.h"

namespace ui::containers {
class ILinkableContainerView;
}

namespace app {

// The player at his windows, with the mouse. Nothing that he does there may be an error.
struct PlayedWindows : PlayedGame {
  using ObjectType = ecs::ObjectType;
  using PointerStep = engine::input::PointerStep;

  using PlayedGame::PlayedGame;
  ~PlayedWindows() override { EXPECT_EQ(engine::LoggedErrorCount(), _errors); }

  engine::Vector2 PixelOf(const engine::scene::Object& element);
  void Tap(Key key);
  void Click(const engine::scene::Object& element);
  void Click(std::string_view name);
  bool IsSeen(std::string_view name) { return Game->World().Find(name); }

  // "Apple:2 -" for two slots.
  std::string Shown(const ui::containers::ILinkableContainerView& view, int slots);
  std::string Bag(int slots);
  void Give(ObjectType type, int count);
  void Add(ObjectType type, int count, const ecs::GameEntity& container);
  ecs::GameEntity& Player();

 private:
  const int _errors = engine::LoggedErrorCount();
};

}  // namespace app
