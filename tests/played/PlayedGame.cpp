/*
 * Runs a headless Application on a folder of its own and plays it frame by frame. Press, Hold,
 * MoveMouse and Mouse put input into queues, and a callback registered in Begin hands them to the
 * game in the input phase of the next frame. GoTo and LookAt are built on these and correct
 * themselves by what they measure after each move. A restart replaces the game but keeps the
 * folder, so saves carry over. Begin or Start has to run before anything that uses Game.
 */
#include "played/PlayedGame.h"

#include <cmath>
#include <filesystem>
#include <utility>

#include "app/SceneContext.h"
#include "core/settings/AllDatabases.h"
#include "core/settings/SteadySettings.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/game/Rotation.h"
#include "engine/canvas/Pointers.h"
#include "engine/files/DataFolder.h"
#include "engine/frame/FrameDriver.h"
#include "game/items/IContainerService.h"
#include "game/items/IObjectFactory.h"
#include "played/EmptyFolder.h"

namespace app {

// The substitutes must be filled before Start, since Begin hands them to the new Application.
PlayedGame::PlayedGame() : PlayedGame(Starts::Later) {
  UseSteadySettings();
  Start(true);
}

PlayedGame::PlayedGame(Starts)
    : Folder(EmptyFolder(std::string("wickerwind-") +
                         testing::UnitTest::GetInstance()->current_test_info()->name())) {}

PlayedGame::~PlayedGame() {
  // The game ends before its folder is removed, because it may still save at its end.
  Game.reset();
  std::filesystem::remove_all(Folder);
}

void PlayedGame::UseSteadySettings() {
  using namespace core::settings;
  // Runs once per settings interface and skips one that already has a substitute, so a test that
  // wants its own numbers must add them before this call.
  SteadySettings().All().VisitInterfaces([this]<class Interface>(Interface& database) {
    if constexpr (!std::is_same_v<Interface, ITimeIntervalSettings>)  // which no game replaces
      if (!Substitutes.HasObject<Interface>()) Substitutes.AddSubstitute<Interface>(database);
  });
}

void PlayedGame::Start(bool takesOff, bool hasTutorial) {
  // Does nothing on the first start. Later it ends the running game and leaves the folder as the
  // next game will find it.
  CutPower();
  _hasTutorial = hasTutorial;
  Begin({.IsHeadless = true,
         .DataDir = Folder,
         .Scene = FirstScene,
         .IsDebug = takesOff,
         .StartsFlight = takesOff,
         .ForcesTutorial = hasTutorial});
  Wait(1);
}

void PlayedGame::Begin(const Options& options) {
  Game = std::make_unique<Application>(options, Substitutes);
  _hands = Game->Project().Get<engine::frame::FrameDriver>().On(engine::frame::Phase::Input, "hands", [this] {
    auto& input = Game->Project().Get<engine::input::Input>();
    // The exchange empties each queue as it is read, so a press or a movement is delivered in one
    // frame only. Releasing the key is left to Press and Hold.
    for (const Key key : std::exchange(_pressed, {})) input.Press(key);
    input.MoveMouse({}, std::exchange(_mouse, {}));
    for (const auto& change : std::exchange(_pointer, {})) input.MovePointer(change);
    // They have had their turn in this frame, before there was anything to take.
    Game->Project().Get<engine::canvas::Pointers>().Update();
  });
}

// What was handed over to be written is on the disk. What the program would save at its end is not.
void PlayedGame::CutPower() {
  if (!Game) return;
  Game->Project().Get<engine::files::DataFolder>().Finish();
  // Copied while the game still runs. Whatever it saves while ending goes into the old folder,
  // which is then thrown away and replaced by the copy.
  const std::string copy = Folder + "-copy";
  std::filesystem::copy(Folder, copy);
  Game.reset();
  std::filesystem::remove_all(Folder);
  std::filesystem::rename(copy, Folder);
}

void PlayedGame::CutPowerInEachFrame(const std::function<void()>& look) {
  std::vector<std::string> cuts;
  // All six copies come from the same running game, one frame apart, so a save that takes several
  // frames is caught at different stages. Restarting has to wait until the last copy is taken.
  for (const char* frame : {"-1", "-2", "-3", "-4", "-5", "-6"}) {
    Get<ecs::ActionContext>().CreateEntity().isSaveGame(true);
    Game->RunFrame();
    Game->Project().Get<engine::files::DataFolder>().Finish();
    std::filesystem::copy(Folder, cuts.emplace_back(Folder + frame));
  }
  for (const std::string& cut : cuts) {
    // With no game left, the CutPower inside Start returns at once and the copy is played just as
    // it was taken.
    Game.reset();
    std::filesystem::remove_all(Folder);
    std::filesystem::rename(cut, Folder);
    Start(false, _hasTutorial);
    SCOPED_TRACE(cut);
    look();
  }
}

void PlayedGame::Wait(float seconds) {
  // The 0.01 keeps rounding errors in the summed steps from adding a frame at the end.
  for (float t = 0; t < seconds - 0.01f; t += engine::Clock::FixedStep) {
    Game->RunFrame();
    Highest = std::max(Highest, At("Player").Y);
  }
}

void PlayedGame::Press(Key key) {
  _pressed.push_back(key);
  Game->RunFrame();
  // Released after the frame has run, so the key is down for exactly one frame.
  Game->Project().Get<engine::input::Input>().Release(key);
}

void PlayedGame::Hold(Key key, float seconds) {
  _pressed.push_back(key);
  Wait(seconds);
  Game->Project().Get<engine::input::Input>().Release(key);
  // Gives the game a few frames without the key before the caller measures anything.
  Wait(0.1f);
}

void PlayedGame::MoveMouse(engine::Vector2 by) {
  _mouse = by;
  Wait(0.1f);
}

void PlayedGame::Mouse(engine::input::PointerStep step, engine::Vector2 at) {
  _pointer.push_back({engine::input::PointerChange::Mouse, step, at});
  Wait(0.1f);
}

engine::Vector3 PlayedGame::At(std::string_view name) {
  const engine::scene::Object* object = Game->World().Find(name);
  // An unknown name gives the origin, which also lets Wait run in a scene that has no player.
  return object ? object->Position() : engine::Vector3{};
}

float PlayedGame::TurnTo(engine::Vector3 at) {
  const ecs::GameEntity& camera = *Get<ecs::GameContext>().cameraEntity();
  const engine::Vector3 wanted =
      engine::Quaternion::LookRotation((at - camera.position().Value).Normalized()).EulerAngles();
  const engine::Vector3 now = camera.rotation().Value.EulerAngles();
  // The remainder picks the shorter way round: from 350 to 10 degrees the difference is -340,
  // which becomes 20. X is negated because moving the mouse up lowers that angle.
  const engine::Vector2 left{std::remainder(wanted.Y - now.Y, 360.0f),
                             -std::remainder(wanted.X - now.X, 360.0f)};
  // With the steady numbers 10 of mouse travel turn one degree, so 9 covers nine tenths of the
  // rest. From 40 degrees away 4 remain, then 0.4, and the third call moves nothing and lets
  // LookAt return.
  if (left.Length() >= 0.5f) MoveMouse(left * 9);
  return left.Length();
}

void PlayedGame::LookAt(engine::Vector3 at) {
  for (int i = 0; i < 40; ++i)
    if (TurnTo(at) < 0.5f) return;
  ADD_FAILURE() << "he can't turn there";
}

void PlayedGame::GoTo(engine::Vector3 at, float near) {
  const float speed = Get<core::settings::IPlayerParameters>().Speed();
  for (int i = 0; i < 100; ++i) {
    const engine::Vector3 way = at - At("Player");
    const float distance = std::hypot(way.X, way.Z);
    if (distance < near) return;
    // Aims at the height of the camera, so the view stays level while walking.
    LookAt({at.X, Get<ecs::GameContext>().cameraEntity()->position().Value.Y, at.Z});
    // Walks at most 1.6 before aiming again, and less when the goal is closer, so he doesn't run
    // past it.
    Hold(Key::W, std::min(1.6f, distance) / speed);
    // A step that gains 0.1 or less counts as blocked. He sidesteps to the left in the first 50
    // rounds and to the right after that, in case the left side offers no way round.
    const bool isNearer = (at - At("Player")).Flat().Length() < distance - 0.1f;
    if (!isNearer) Hold(i < 50 ? Key::A : Key::D, 0.5f);  // round what stands in his way
  }
  ADD_FAILURE() << "he can't get there";
}

int PlayedGame::InBag(ecs::ObjectType type) {
  const ecs::Uid bag = Get<ecs::GameContext>().inventoryEntity()->uid().Value;
  return Get<game::items::IContainerService>().GetCurrentItemCountInContainerByType(type, bag);
}

ecs::GameEntity& PlayedGame::Lay(ecs::ObjectType type, engine::Vector3 at) {
  ecs::GameEntity& thing = Get<game::items::IObjectFactory>().Create(type);
  thing.AddPosition(at);
  thing.AddRotation(engine::Quaternion());
  thing.isInstantiate(true);
  Wait(0.1f);
  return thing;
}

engine::compose::Container& PlayedGame::SceneServices() {
  // Looked up on each call, because a restart or a change of scene brings another SceneContext.
  // References taken from it must not be kept across Start.
  return Game->World().FindFirst<SceneContext>()->Services();
}

}  // namespace app
