/*
 * Stages a moment of the game and renders it to an image. Take sets the order: frames run until
 * the player exists, Prepare changes the world, the shot's seconds pass, Aim points a camera, and
 * Draw renders. These steps share the one game in _game, which moves on only when frames are run,
 * so short waits stand wherever a later step needs the game to have acted on an earlier one. What
 * a shot changes, such as oases, flags or cameras, stays in that game, so each shot needs a
 * Photographer of its own.
 */
#include "Photographer.h"

#include <algorithm>
#include <limits>

#include "core/settings/OasisBaseScriptable.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/EPlayerAction.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/action/EquipItem.h"
#include "ecs/model/action/PlayerAction.h"
#include "ecs/model/action/PlayerLook.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/match/OasisSpawnIndex.h"
#include "engine/base/Errors.h"
#include "engine/canvas/Canvases.h"
#include "engine/render/CameraView.h"
#include "engine/render/Renderer.h"
#include "engine/scene/World.h"
#include "game/items/IContainerService.h"
#include "game/world/IOasisSpawnService.h"

namespace pictures {

using engine::Quaternion;
using engine::Vector3;
using engine::render::Image;

namespace {

constexpr int Width = 1280, Height = 720;
constexpr int Fineness = 2;  // drawn so many times larger, then shrunk, for smooth edges

app::Options Quietly(const std::string& dataFolder) {
  // Frames are drawn when a picture is due, and not by the game.
  return {.IsHeadless = true,
          .Frames = std::numeric_limits<int>::max(),
          .Screenshot = "drawn offscreen",
          .DataDir = dataFolder};
}

// Averages each block of Fineness by Fineness pixels, separately for each of the four bytes of a
// pixel. The division drops the fraction: 10, 20, 30 and 41 add up to 101 and give 25. The loops
// run by row, column and part because push_back must fill the same layout that is read from the
// large image.
Image Shrink(const Image& large) {
  Image small{large.Width / Fineness, large.Height / Fineness, {}};
  for (int y = 0; y < small.Height; ++y)
    for (int x = 0; x < small.Width; ++x)
      for (int part = 0; part < 4; ++part) {
        int sum = 0;
        for (int i = 0; i < Fineness * Fineness; ++i) {
          // One counter walks the block: with a Fineness of 2, i = 0, 1, 2, 3 gives (0,0), (0,1),
          // (1,0), (1,1) as row and column.
          const int row = y * Fineness + i / Fineness, column = x * Fineness + i % Fineness;
          sum += large.Pixels[(row * large.Width + column) * 4 + part];
        }
        small.Pixels.push_back(static_cast<std::uint8_t>(sum / (Fineness * Fineness)));
      }
  return small;
}

}  // namespace

Photographer::Photographer(const std::string& dataFolder) : _game(Quietly(dataFolder)) {
  // Must use the same factor by which Shrink divides: 2560 by 1440 is drawn, and 1280 by 720 comes
  // out.
  _game.Project().Get<engine::render::Window>().SetSize(Width * Fineness, Height * Fineness);
}

// Looks up the scene's context anew at each call and doesn't check it, so the scene must already
// have one. Take makes sure that the player exists before anything calls this.
template <class Service>
Service& Photographer::Get() {
  return _game.World().FindFirst<app::SceneContext>()->Services().Get<Service>();
}

// Counts each frame as one FixedStep and rounds up to whole frames. Zero or less runs none.
void Photographer::Wait(float seconds) {
  for (float time = 0; time < seconds; time += engine::Clock::FixedStep) _game.RunFrame();
}

Image Photographer::Take(const Shot& shot) {
  while (!_game.World().Find("Player")) _game.RunFrame();
  Wait(0.5f);
  Prepare(shot);
  Wait(shot.Seconds);
  // Comes after the shot's seconds, so that the nearest object and its place are those of the
  // moment of the picture.
  Aim(shot);
  if (shot.Struck) {
    Get<ecs::GameContext>().playerEntity()->isInteracting(true);
    Wait(*shot.Struck);
  }
  return Draw();
}

// The oasis comes first because BringOasis runs frames itself. What is set after it starts to
// count only in the frames that follow.
void Photographer::Prepare(const Shot& shot) {
  if (!shot.Oasis.empty()) BringOasis(shot);
  if (shot.Flies) {
    Get<ecs::MatchContext>().isPlayerFly(true);
    Get<ecs::GameContext>().balloonEntity()->isInProcessing(true);
  }
  if (shot.WakesSeeker)
    Get<ecs::ActionContext>().CreateEntity().AddPlayerAction(ecs::EPlayerAction::Harvest, 500);
  if (shot.Player) PutPlayer(*shot.Player);
  if (shot.Holds != ecs::ObjectType::None) {
    const ecs::Uid bag = Get<ecs::GameContext>().inventoryEntity()->uid().Value;
    const auto item = Get<game::items::IContainerService>().AddItem(shot.Holds, 1, 1, bag);
    Wait(0.1f);  // only what has come to the bag can be taken in the hand
    Get<ecs::ActionContext>().CreateEntity().AddEquipItem(item.CreateOrUpdateItemUid);
  }
}

// Swaps the oases of the new game for the one named. A name is looked up in the spawn queue first,
// then compared with the tutorial's, and otherwise refused.
void Photographer::BringOasis(const Shot& shot) {
  using ecs::GameMatcher;
  for (ecs::GameEntity& oasis : Get<ecs::GameContext>().GetGroup(GameMatcher::Oasis()))
    oasis.isDestroyed(true);
  // The loop above only sets flags. This frame lets the game act on them before the new oasis
  // joins the group from which First() picks further down.
  _game.RunFrame();

  auto& oases = Get<game::world::IOasisSpawnService>();
  const std::vector<std::string>& queue = Get<core::settings::IOasisBase>().OasisSpawnQueue();
  const auto place = std::ranges::find(queue, shot.Oasis);
  if (place != queue.end()) {
    // The distance from the beginning is the index: the third name in the queue gives 2. It has to
    // be set before the spawn, which is told only the place.
    Get<ecs::MatchContext>().ReplaceOasisSpawnIndex(static_cast<int>(place - queue.begin()));
    oases.SpawnOasisByQueue(shot.OasisAt);
  } else if (shot.Oasis == "OasisTutorial") {
    oases.SpawnTutorialOasis(shot.OasisAt);
  } else {
    throw engine::Error("There is no oasis " + shot.Oasis);
  }
  Wait(0.1f);
  if (!shot.HasCamp) return;
  const ecs::GameEntity* const oasis = Get<ecs::GameContext>().GetGroup(GameMatcher::Oasis()).First();
  oases.TryAddOasisModuleToClosestPoint(oasis->uid().Value, {}, "Oasis_module_1");
}

void Photographer::PutPlayer(Vector3 at) {
  ecs::GameEntity& player = *Get<ecs::GameContext>().playerEntity();
  player.ReplacePosition(at);
  ecs::TellGamePosition(player, at);                // or the physics would move the player back
  Get<ecs::GameContext>().isPlayerStartMove(true);  // until then all enemies stand still
}

// Without an Eye the player's own look is turned; with one, a second camera replaces the player's.
void Photographer::Aim(const Shot& shot) {
  const engine::scene::Object* const of = shot.Of.empty() ? nullptr : &FindNearest(shot.Of);
  // An aim of {0, 1, 0} is a point in the world, or, with Of, the point that has these coordinates
  // as seen from that object.
  const auto place = [of](Vector3 point) { return of ? of->ToWorld(point) : point; };

  engine::scene::Object& eyes = *_game.World().Find("Camera");
  if (!shot.Eye) {
    const Quaternion look = Quaternion::LookRotation(place(shot.Aim) - eyes.Position());
    Get<ecs::ActionContext>().CreateEntity().AddPlayerLook(look);
    Wait(0.1f);
    return;
  }
  eyes.SetActive(false);
  engine::scene::Object& camera = _game.World().Create("Photographer");
  // The direction is aim minus eye: from {0, 2, -5} to {0, 2, 0} it is {0, 0, 5}, straight along
  // +z. The two points must therefore differ.
  camera.SetPose(place(*shot.Eye), Quaternion::LookRotation(place(shot.Aim) - place(*shot.Eye)));
  camera.Add<engine::render::CameraView>(_game.Project().Get<engine::render::Renderer>(),
                                         engine::render::CameraSettings{.FieldOfView = shot.FieldOfView});
}

// Measures from the player, not from the camera. Inactive objects don't count, and of two equally
// near the first one visited stays. The world keeps ownership of the result.
const engine::scene::Object& Photographer::FindNearest(const std::string& name) {
  const Vector3 player = _game.World().Find("Player")->Position();
  const engine::scene::Object* nearest = nullptr;
  _game.World().ForEach([&](const engine::scene::Object& object) {
    if (object.Name() != name || !object.IsActive()) return;
    if (!nearest || Distance(object.Position(), player) < Distance(nearest->Position(), player))
      nearest = &object;
  });
  if (!nearest) throw engine::Error("There is no " + name + " in the scene");
  return *nearest;
}

Image Photographer::Draw() {
  auto& renderer = _game.Project().Get<engine::render::Renderer>();
  renderer.DrawScene();
  // The panels belong to the player's view and are drawn over the finished scene, so this must
  // follow DrawScene.
  if (_game.World().Find("Camera"))
    renderer.DrawSheet(_game.Project().Get<engine::canvas::Canvases>().Paint());
  return Shrink(renderer.TakePicture());
}

}  // namespace pictures
